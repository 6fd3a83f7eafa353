/*
 * Checks the decisions about a draft that exists both here and on the platform: which text results
 * when the two are merged, and whether the present state has to be saved at all. Both are tables
 * of plain values, so a new case is one more row.
 */
import type { WriteDraftDTO } from '@/model/draft';
import { getDocumentFromString } from '@/model/richText';
import type { LatestDraft } from '../queries/drafts';
import { createWriter } from './createWriter';
import { mergeDraft } from './mergeDraft';
import { shouldPersistDraft } from './shouldPersistDraft';

// The columns are the typed text, the text both sides started from, the stored text and the
// result. The middle one shows who made a change: "Dear" against a stored "Hello" gives "Hello"
// only because "Dear" is also the base. If both sides changed, neither text is lost and the stored
// one comes first.
test.each([
  ['changed only here', 'Dear Ada, now', 'Dear', 'Dear', 'Dear Ada, now'],
  ['changed only elsewhere', 'Dear', 'Dear', 'Hello', 'Hello'],
  ['sent or emptied here', '', 'Dear', 'Dear', ''],
  ['emptied elsewhere', 'Dear', 'Dear', '', ''],
  ['changed on both sides', 'I will call', 'Dear', 'Dear Ada', 'Dear Ada\nI will call'],
  ['the draft is an older state of the text', 'Dear Ada', '', 'Dear', 'Dear Ada'],
  ['nothing typed here', '', '', 'Dear', 'Dear'],
])('merges a loaded draft with the typed text: %s', (_, typed, base, stored, result) => {
  expect(mergeDraft(typed, base, stored)).toBe(result);
});

const text: WriteDraftDTO = { type: 'TEXT_MESSAGE', payload: 'Hi', fileIds: ['a'], subject: null, replyTo: null };
const file = (id: string) => ({ id, name: '', contentType: '', fileUrl: '', createdAt: '', fileSizeBytes: 0 });
/**
 * Has files where the body above has their ids, and no subject or answer where the body has null.
 * The row "the same" requires that neither counts as a difference.
 */
const storedText: LatestDraft = { id: '1', type: 'TEXT_MESSAGE', group: 'MESSAGE', payload: 'Hi', files: [file('a')] };
const note: WriteDraftDTO = { type: 'NOTE', content: getDocumentFromString('Hi') };

// The flag tells whether the draft must be saved. Emptying a stored draft is a change and is
// saved, while blanks with nothing stored are not. The same note is built twice, so notes have to
// be compared by content, not by identity.
test.each<[string, boolean, WriteDraftDTO, LatestDraft | string | null]>([
  ['the same', false, text, storedText],
  ['another text', true, { ...text, payload: 'Hi!' }, storedText],
  ['another answer', true, { ...text, replyTo: 'm' }, storedText],
  ['emptied', true, { type: 'TEXT_MESSAGE', fileIds: [] }, storedText],
  ['only blanks', false, { ...text, payload: '  ', fileIds: [] }, null],
  ['only a file', true, { ...text, payload: undefined }, ''],
  ['a new note', true, note, null],
  ['an empty note', false, { type: 'NOTE', content: getDocumentFromString(' ') }, null],
  ['the same note', false, note, { id: '2', type: 'NOTE', group: 'NOTE', content: getDocumentFromString('Hi') }],
])('a draft is saved only if it differs from the stored one: %s', (_, isTold, body, latest) => {
  expect(shouldPersistDraft(body, latest, latest)).toBe(isTold);
});

test('only the newest waiting draft is written, even if the previous write is slow or fails', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const written: string[] = [];
  const { add } = createWriter(10);
  const write =
    (name: string, milliseconds = 0) =>
    async () => {
      await new Promise((resolve) => setTimeout(resolve, milliseconds));
      written.push(name);
      if (name === 'slow') throw new Error('Refused');
    };
  add(write('replaced'));
  add(write('slow', 40));
  await new Promise((resolve) => setTimeout(resolve, 20));
  add(write('outdated'), false);
  add(write('last'), false);
  await new Promise((resolve) => setTimeout(resolve, 60));
  expect(written).toEqual(['slow', 'last']);
});
