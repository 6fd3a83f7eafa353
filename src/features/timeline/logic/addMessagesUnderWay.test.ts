/*
 * Merges messages being sent with stored entries and compares the resulting timeline, newest
 * first. The builders create both sides from fixed times and one user id. In the table, `show`
 * reduces each entry to its id, text and file names; the last two tests check fields that this
 * leaves out, the quoted message and the delivery status.
 */
import type { SignedInUser } from '@/core/store/account/account';
import type { Sending } from '@/features/composer/state/composer';
import type { LocalAttachment } from '@/model/files';
import type { TimelineMessage, TimelineNote, TimelineObject } from '@/model/timeline';
import { addMessagesUnderWay } from './addMessagesUnderWay';

const at = (second: number) => new Date(Date.UTC(2030, 0, 1, 12, 0, second)).toISOString();
const user = { id: 'ada' } as SignedInUser;
const toFiles = (names: string[]) => names.map((name) => ({ id: name, name, type: 'image/png' }) as LocalAttachment);
/**
 * The text doubles as the id, so `shown('Ho')` with a single argument describes a sent text. It is
 * sent at second 9, with second 5 as its `after`.
 */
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
/**
 * Overrides only the target and the time; `after` stays at second 5.
 */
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
/**
 * Has the same text as `send('Hi')`, but its time equals that message's `after`. The cases expect
 * both to be shown, so an equal text alone must not count as an arrival.
 */
const before = stored('before', 5, 'Hi');
/**
 * Falls back to `text` for a message without `payload`, and turns a missing file name into an
 * empty string.
 */
const show = (entry: TimelineObject) => {
  if (entry.timelineType === 'NOTE') return shown(entry.noteId, entry.content);
  const { id, payload, text, attachments } = entry as Omit<TimelineMessage, 'text'> & { text?: string };
  return shown(id, payload ?? text, ...(attachments ?? []).map(({ fileName }) => fileName ?? ''));
};
const shown = (id: string, text = id, ...files: string[]) => ({ id, text, files });

// The files 'a', 'b', 'a' sent with 'Hi' become the parts 'Hi 0', 'Hi 1' and 'Hi 2', followed by
// the text 'Hi'. All share one time, so the stable sort keeps this order and the reversal puts the
// text first and 'Hi 0' last.
test.each<[string, Parameters<typeof addMessagesUnderWay>, ReturnType<typeof show>[]]>([
  [
    'the newest message comes first',
    [[before], [send('Hi'), send('Ho')], { user }],
    [shown('Ho'), shown('Hi'), shown('before', 'Hi')],
  ],
  [
    'each file is a message of its own, even the same file picked again',
    [[], [send('Hi', 'a', 'b', 'a')], { user, type: 'WHATS_APP' }],
    [shown('Hi'), shown('Hi 2', '', 'a'), shown('Hi 1', '', 'b'), shown('Hi 0', '', 'a')],
  ],
  [
    'a mail is one entry with all its files',
    [[], [send('Hi', 'a', 'b')], { user, type: 'MAIL' }],
    [shown('Hi', 'Hi', 'a', 'b')],
  ],
  [
    'an entry of the platform replaces its own part only',
    [[stored('1', 8, '', 'a'), before], [send('Hi', 'a')], { user }],
    [shown('Hi'), shown('1', '', 'a'), shown('before', 'Hi')],
  ],
  [
    'notes are sorted among the messages and show their mentions as names',
    [[before], [send('Hi'), note('Ask @[Bob](4)', 10)], { user }],
    [shown('Ask @[Bob](4)', 'Ask @Bob'), shown('Hi'), shown('before', 'Hi')],
  ],
  [
    'a stored note replaces only the same note, not a message with the same text',
    [[storedNote('1', 8, 'Ask @Bob')], [send('Ask @Bob'), note('Ask @[Bob](4)', 8)], { user }],
    [shown('Ask @Bob'), shown('1', 'Ask @Bob')],
  ],
  [
    'a stored message does not replace a note with the same text',
    [[stored('1', 8, 'Hi')], [note('Hi', 8)], { user }],
    [shown('Hi'), shown('1', 'Hi')],
  ],
  [
    'a template with buttons is replaced by its entry, which has a type of its own',
    [[{ ...stored('1', 8, 'Hi'), timelineType: 'MESSAGE_WHATS_APP_INTERACTIVE' }], [send('Hi')], { user }],
    [shown('1', 'Hi')],
  ],
  ['a message that is back in the composer is not shown', [[], [{ ...send('Hi'), status: 'returned' }], { user }], []],
])('%s', (_, given, expected) => {
  expect(addMessagesUnderWay(...given).map(show)).toEqual(expected);
});

// The quoted entry is found by comparing `replyTo` with the ids of the given entries, so 'before'
// must be among them.
test('an answer quotes a message of any type at once', () => {
  const answered = { ...before, timelineType: 'MESSAGE_WHATS_APP_QUICK_REPLY' } as const;
  const [answer] = addMessagesUnderWay([answered], [{ ...send('Ho'), replyTo: 'before' }], { user });
  expect(answer).toMatchObject({ payload: 'Ho', repliedToMessage: answered });
});

test('a message has no tick before the platform has it', () => {
  expect(addMessagesUnderWay([], [send('Hi')], { user })).toMatchObject([{ deliveryStatus: 'LOADING' }]);
});
