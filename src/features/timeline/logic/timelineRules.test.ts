/*
 * Checks three sets of timeline rules: merging and grouping reactions, the keys of entries, and
 * the display list with its unread and mail ids. The keys matter most across sources, since the
 * same change can come from a live event and from a load and must then be recognised as one.
 * Entries are partial objects cast to the full types.
 */
import type { ActivityLogEntry, MessageReaction, TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from './getIdFromTimelineObject';
import { getUpdatedReactions, toCombinedReactions, toNoteReactions } from './reactions';
import { toDisplayList } from './toDisplayList';

const contact = (emoji: string): MessageReaction => ({ actor: 'CONTACT', emoji });
/**
 * Only the id of the user is filled in, because grouping reads nothing else of the user.
 */
const member = (emoji: string, id = 'me') => ({ actor: 'USER', emoji, user: { id } }) as MessageReaction;

test.each<[string, MessageReaction[], MessageReaction, 'ADD' | 'REMOVE', MessageReaction[]]>([
  ['the first one', [], member('👍'), 'ADD', [member('👍')]],
  ['beside the contact’s', [contact('❤️')], member('👍'), 'ADD', [contact('❤️'), member('👍')]],
  ['another one of the same member', [member('👍')], member('😂'), 'ADD', [member('😂')]],
  ['in place of a colleague’s', [member('👍', 'ada'), contact('❤️')], member('😂'), 'ADD', [member('😂'), contact('❤️')]],
  ['taken back', [contact('❤️'), member('👍')], member('👍'), 'REMOVE', [contact('❤️')]],
  [
    'taken back after a colleague has replaced it',
    [member('😂', 'ada')],
    member('👍'),
    'REMOVE',
    [member('😂', 'ada')],
  ],
  ['taken back where only the contact has reacted', [contact('👍')], member('👍'), 'REMOVE', [contact('👍')]],
])('a reaction is merged: %s', (_, before, reaction, operation, after) => {
  // The order counts in this comparison: a first member reaction goes to the end, a replacement
  // goes where the old one stood.
  expect(getUpdatedReactions(before, reaction, operation)).toEqual(after);
});

test('reactions are grouped by emoji, with everybody who chose it', () => {
  const reactions = [contact('❤️'), member('👍'), member('❤️', 'ada')];
  expect(toCombinedReactions(reactions)).toEqual([
    { ...contact('❤️'), users: ['CONTACT', 'ada'] },
    { ...member('👍'), users: ['me'] },
  ]);
  expect(toNoteReactions(reactions, 'eve')[0]).toEqual({ emojiUnicode: '❤️', userIds: ['eve', 'ada'] });
});

const at = '2024-03-01T10:00:00.000Z';
const ada = { id: '17' };
// Messages and notes use their own id. The other entries here have none, so their key is built
// from the time and what changed: the labels case joins the operation, both label names and the id
// 17 of the member who assigned them.
test.each<[string, object, string]>([
  ['a message', { timelineType: 'MESSAGE', id: 'm' }, 'm'],
  ['a note', { timelineType: 'NOTE', noteId: 'n' }, 'n'],
  [
    'labels',
    {
      timelineType: 'CONVERSATION_LABEL',
      operation: 'ADDED',
      labels: [{ name: 'VIP' }, { name: 'Lead' }],
      assignedByUser: ada,
    },
    `${at}_ADDED__VIP_Lead_17`,
  ],
  [
    'assignees',
    { timelineType: 'USER_ASSIGNMENT', operation: 'ADDED', assignedByUser: ada, assignedToUsers: [{ id: '4' }] },
    `${at}_ADDED_17___4`,
  ],
  [
    'a live chat',
    { timelineType: 'LIVE_CHAT_SESSION', expiresAt: at },
    `live_chat_session_log_${at}_LIVE_CHAT_SESSION_${at}`,
  ],
])('the key of an entry: %s', (_, entry, key) => {
  // The shared timestamp comes first in the spread, so a case could override it.
  expect(getIdFromTimelineObject({ timestamp: at, ...entry } as TimelineObject)).toBe(key);
});

test('a change has the same key in a live event and in a load, and different changes have different keys', () => {
  const snooze = { timelineType: 'SNOOZE_CREATED', timestamp: at, snoozedUntil: at, changedByUser: ada };
  // The live event is 250 milliseconds later but within the same second, and this difference must
  // not reach the key. Otherwise the entry would appear twice after a load.
  const live = { ...snooze, timestamp: at.replace('.000', '.250') };
  const move = { timelineType: 'INBOX_UPDATE', timestamp: at, newInbox: { id: 'a', name: 'A' } };
  const key = (entry: object) => getIdFromTimelineObject(entry as ActivityLogEntry);
  expect(key(live)).toBe(key(snooze));
  // A previous inbox of null and a missing one mean the same and must give one key.
  expect(key({ ...move, previousInbox: null })).toBe(key(move));
  // The previous inbox is part of the key: two moves to inbox A at the same time differ if only
  // one of them came from B.
  expect(key({ ...move, previousInbox: { id: 'b', name: 'B' } })).not.toBe(key(move));
});

test('a divider follows the oldest entry of each day, in the time zone of the device', () => {
  const entry = (id: string, date: Date, more: object = {}) =>
    ({ timelineType: 'MESSAGE', id, timestamp: date.toISOString(), ...more }) as TimelineObject;
  // The dates are built from local parts, so c and b fall on different days in whichever time zone
  // the test runs, though only ten minutes apart.
  const entries = [
    entry('c', new Date(2024, 2, 2, 0, 5), { readStatus: 'UNREAD' }),
    entry('b', new Date(2024, 2, 1, 23, 55), { timelineType: 'MAIL' }),
    entry('a', new Date(2024, 2, 1, 9, 0), { timelineType: 'MAIL', readStatus: 'UNREAD' }),
  ];
  const { messages, ...rest } = toDisplayList(entries);
  expect(messages.map((row) => 'id' in row && row.id)).toEqual(['c', 'c_timestmap', 'b', 'a', 'a_timestmap']);
  // The newest mail is b. The last mail id is a only because the oldest entry of all is a mail;
  // were it a message, the id would be empty.
  expect(rest).toEqual({ unread: ['c', 'a'], firstMailMessageId: 'b', lastMailMessageId: 'a' });
  expect(toDisplayList([])).toEqual({ messages: [], unread: [], firstMailMessageId: '', lastMailMessageId: '' });
});
