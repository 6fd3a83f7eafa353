/*
 * Pins down the keys of timeline entries. The table spells out the exact string for several kinds,
 * and the second test compares the keys of equal and of different changes.
 */
import type { ActivityLogEntry, TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from './getIdFromTimelineObject';

const at = '2024-03-01T10:00:00.000Z';
const ada = { id: '17' };
// Each label or user brings its own `_` in addition to the separators. So the assigned user 4 ends
// up as `__` + `_4`, which gives `___4`.
test.each<[string, object, string]>([
  ['a message', { timelineType: 'MESSAGE', id: 'm' }, 'm'],
  ['a note', { timelineType: 'NOTE', noteId: 'n' }, 'n'],
  ['a change of an unknown kind', { timelineType: 'CALL' }, `${at}_CALL`],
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
  expect(getIdFromTimelineObject({ timestamp: at, ...entry } as TimelineObject)).toBe(key);
});

test('a change has the same key in a live event and in a load, and different changes have different keys', () => {
  const snooze = { timelineType: 'SNOOZE_CREATED', timestamp: at, snoozedUntil: at, changedByUser: ada };
  const live = { ...snooze, timestamp: at.replace('.000', '.250') };
  const move = { timelineType: 'INBOX_UPDATE', timestamp: at, newInbox: { id: 'a', name: 'A' } };
  const key = (entry: object) => getIdFromTimelineObject(entry as ActivityLogEntry);
  // The timestamps are 250 ms apart within one second, and the key of a snooze stops at seconds.
  expect(key(live)).toBe(key(snooze));
  expect(key({ ...snooze, snoozedUntil: undefined })).toBe(key({ ...snooze, snoozedUntil: null }));
  expect(key({ ...move, previousInbox: null })).toBe(key(move));
  // This type has no case of its own: its key is the entry as JSON, without the fields that are
  // `null`.
  expect(key({ timelineType: 'OPT_IN_OUT', channel: null })).toBe(key({ timelineType: 'OPT_IN_OUT' }));
  // The origin is part of the key: `b_B` here, `-_-` without one.
  expect(key({ ...move, previousInbox: { id: 'b', name: 'B' } })).not.toBe(key(move));
});
