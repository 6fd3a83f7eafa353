/*
 * Converts a message, a mail and a team chat item of the same user, whose text is null or absent
 * and which have no attachments, and expects the same arrival from all three, with an empty text
 * and an empty list.
 */
import type { TeamchatTimelineItem } from '@/model/teamChat';
import type { TimelineObject } from '@/model/timeline';
import { toArrival, toChatArrival } from './toArrival';

const ada = { id: 'ada' };
const at = '2027-01-04T08:00:00Z';

test('entries that the platform sends without a text or without files can be compared too', () => {
  const sent = { id: '1', sentBySource: ada, timestamp: at };
  const arrivals = [
    toArrival({ ...sent, timelineType: 'MESSAGE', payload: null } as unknown as TimelineObject, ada),
    toArrival({ ...sent, timelineType: 'MAIL' } as TimelineObject, ada),
    toChatArrival({ id: '1', createdByUser: ada, createdAt: at } as TeamchatTimelineItem, ada),
  ];
  expect(arrivals).toEqual(Array(3).fill({ id: '1', text: '', fileNames: [], at }));
});
