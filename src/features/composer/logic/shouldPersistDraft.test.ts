/*
 * Runs the check over a table of a draft to save, the stored draft and the expected answer. The
 * test passes the stored draft in the argument that fits the body's type and a draft of the other
 * kind in the other one.
 */
import type { WriteDraftDTO } from '@/model/draft';
import { getDocumentFromString } from '@/model/richText';
import type { LatestDraft } from '../queries/drafts';
import { shouldPersistDraft } from './shouldPersistDraft';

/**
 * Its null `subject` and `replyTo` must count as equal to the fields that `storedText` lacks, or
 * "the same" would be saved.
 */
const text: WriteDraftDTO = { type: 'TEXT_MESSAGE', payload: 'Hi', fileIds: ['a'], subject: null, replyTo: null };
const file = (id: string) => ({ id, name: '', contentType: '', fileUrl: '', createdAt: '', fileSizeBytes: 0 });
const storedText: LatestDraft = { id: '1', type: 'TEXT_MESSAGE', group: 'MESSAGE', payload: 'Hi', files: [file('a')] };
const storedNote: LatestDraft = { id: '2', type: 'NOTE', group: 'NOTE', content: getDocumentFromString('Hi') };
const note: WriteDraftDTO = { type: 'NOTE', content: getDocumentFromString('Hi') };

test.each<[string, boolean, WriteDraftDTO, LatestDraft | null]>([
  ['the same', false, text, storedText],
  ['another text', true, { ...text, payload: 'Hi!' }, storedText],
  ['another answer', true, { ...text, replyTo: 'm' }, storedText],
  ['emptied', true, { type: 'TEXT_MESSAGE', fileIds: [] }, storedText],
  ['only blanks', false, { ...text, payload: '  ', fileIds: [] }, null],
  ['only a file', true, { ...text, payload: undefined }, null],
  ['a new note', true, note, null],
  ['an empty note', false, { type: 'NOTE', content: getDocumentFromString(' ') }, null],
  ['the same note', false, note, storedNote],
])('a draft is saved only if it differs from the stored one: %s', (_, isSaved, body, latest) => {
  // A conversation can have both drafts. The other one must not count.
  const [message, latestNote] = body.type === 'NOTE' ? [storedText, latest] : [latest, storedNote];
  // For a new note this is `shouldPersistDraft(note, storedText, null)`: the stored message with
  // the same "Hi" must not prevent the save.
  expect(shouldPersistDraft(body, message, latestNote)).toBe(isSaved);
});
