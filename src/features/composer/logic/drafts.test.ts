import type { WriteDraftDTO } from '@/model/draft';
import { getDocumentFromString } from '@/model/richText';
import type { LatestDraft } from '../queries/drafts';
import { createWriter } from './createWriter';
import { mergeDraft } from './mergeDraft';
import { shouldPersistDraft } from './shouldPersistDraft';

test.each([
  ['typed here since', 'Dear Ada, now', 'Dear', 'Dear', 'Dear Ada, now'],
  ['typed elsewhere since', 'Dear', 'Dear', 'Hello', 'Hello'],
  ['sent or emptied here since', '', 'Dear', 'Dear', ''],
  ['emptied elsewhere', 'Dear', 'Dear', '', ''],
  ['typed on both sides', 'I will call', 'Dear', 'Dear Ada', 'Dear Ada\nI will call'],
  ['an older state of what is typed', 'Dear Ada', '', 'Dear', 'Dear Ada'],
  ['nothing typed here', '', '', 'Dear', 'Dear'],
])('a draft that arrives takes no typed word away: %s', (_, typed, base, stored, result) => {
  expect(mergeDraft(typed, base, stored)).toBe(result);
});

const text: WriteDraftDTO = { type: 'TEXT_MESSAGE', payload: 'Hi', fileIds: ['a'], subject: null, replyTo: null };
const file = (id: string) => ({ id, name: '', contentType: '', fileUrl: '', createdAt: '', fileSizeBytes: 0 });
const storedText: LatestDraft = { id: '1', type: 'TEXT_MESSAGE', group: 'MESSAGE', payload: 'Hi', files: [file('a')] };
const note: WriteDraftDTO = { type: 'NOTE', content: getDocumentFromString('Hi') };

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
])('the platform is told only what it does not hold: %s', (_, isTold, body, latest) => {
  expect(shouldPersistDraft(body, latest, latest)).toBe(isTold);
});

test('of what waits to be written only the newest is, also when the one before takes long or fails', async () => {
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
