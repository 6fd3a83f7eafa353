/*
 * Checks how `toEntityUpdateByType` sorts unread entries by type and adds up their counts.
 */
import { toEntityUpdateByType } from './records';

test('unread entries of all types are added up, including unknown ones', () => {
  const entries = [
    { type: 'DIRECT', chatId: 'd' },
    { type: 'GROUP', chatId: 'g', unreadMessageCount: 2 },
    { type: 'THREAD', threadId: 't', unreadMessageCount: 3 },
    { type: 'CHANNEL', unreadMessageCount: 4 },
  ] as Parameters<typeof toEntityUpdateByType>[0];
  // The missing count of `d` becomes 0. The `CHANNEL` entry is in no list but still counts: 0 + 2
  // + 3 + 4 = 9.
  expect(toEntityUpdateByType(entries)).toEqual({
    directs: [{ id: 'd', changes: { unreadMessageCount: 0 } }],
    groups: [{ id: 'g', changes: { unreadMessageCount: 2 } }],
    threads: [{ id: 't', unreadMessageCount: 3 }],
    count: 9,
  });
});
