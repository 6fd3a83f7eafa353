import type { SignedInUser } from '@/core/store/account/account';
import type { Sending } from '@/features/composer/state/composers';
import type { LocalAttachment } from '@/model/files';
import type { TimelineMessage, TimelineNote, TimelineObject } from '@/model/timeline';
import { addMessagesUnderWay } from './addMessagesUnderWay';

const at = (second: number) => new Date(Date.UTC(2030, 0, 1, 12, 0, second)).toISOString();
const user = { id: 'ada' } as SignedInUser;
const toFiles = (names: string[]) => names.map((name) => ({ id: name, name, type: 'image/png' }) as LocalAttachment);
const send = (text: string, ...names: string[]): Sending => ({
  id: text,
  text,
  files: toFiles(names),
  subject: '',
  replyTo: '',
  target: { type: 'MESSAGE', conversationId: 'c' },
  workspaceId: 'w',
  at: Date.parse(at(9)),
  after: at(5),
  status: 'underWay',
});
const note = (text: string, second: number): Sending => ({
  ...send(text),
  target: { type: 'NOTE', conversationId: 'c' },
  at: Date.parse(at(second)),
});
const storedNote = (id: string, second: number, content: string) =>
  ({ timelineType: 'NOTE', noteId: id, timestamp: at(second), content, writtenBy: { id: 'ada' } }) as TimelineNote;
const stored = (id: string, second: number, text: string, fileName?: string) =>
  ({
    timelineType: 'MESSAGE',
    id,
    timestamp: at(second),
    payload: text,
    sentBySource: { id: 'ada' },
    attachments: fileName ? [{ fileName }] : [],
  }) as TimelineMessage;
const before = stored('before', 5, 'Hi');
const show = (entry: TimelineObject) => {
  if (entry.timelineType === 'NOTE') return `${entry.noteId}: ${entry.content}`;
  const { id, payload, text, attachments } = entry as Omit<TimelineMessage, 'text'> & { text?: string };
  return [id, payload ?? text, ...attachments.map(({ fileName }) => fileName)].join(' ').trim();
};

test.each<[string, Parameters<typeof addMessagesUnderWay>, string[]]>([
  ['the newest stands first', [[before], [send('Hi'), send('Ho')], { user }], ['Ho Ho', 'Hi Hi', 'before Hi']],
  [
    'each file is a message',
    [[], [send('Hi', 'a', 'b')], { user, type: 'WHATS_APP' }],
    ['Hi Hi', 'Hi b  b', 'Hi a  a'],
  ],
  ['but not of a mail', [[], [send('Hi', 'a', 'b')], { user, type: 'MAIL' }], ['Hi Hi a b']],
  [
    'each part gives way to its own entry, which can be there before the answer',
    [[stored('1', 8, '', 'a'), before], [send('Hi', 'a')], { user }],
    ['Hi Hi', '1  a', 'before Hi'],
  ],
  [
    'notes stand among the messages, with their mentions as they are read',
    [[before], [send('Hi'), note('Ask @[Bob](4)', 8)], { user }],
    ['Hi Hi', 'Ask @[Bob](4): Ask @Bob', 'before Hi'],
  ],
  [
    'a stored note takes the place of the same note only',
    [[storedNote('1', 8, 'Ask @Bob')], [send('Ask @Bob'), note('Ask @[Bob](4)', 8)], { user }],
    ['Ask @Bob Ask @Bob', '1: Ask @Bob'],
  ],
  ['what is back in the composer is not on its way', [[], [{ ...send('Hi'), status: 'returned' }], { user }], []],
])('%s', (_, given, shown) => {
  expect(addMessagesUnderWay(...given).map(show)).toEqual(shown);
});
