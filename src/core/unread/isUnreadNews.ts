import type { EventTime, TimelineEvent } from '@/model/teamChat';

/**
 * Whether something new in a team chat waits to be read. `readerId`: the reader's global id in that workspace, for a
 * person is somebody else in each.
 */
export const isUnreadNews = ({ item, parentId, isUserParticipant }: TimelineEvent<EventTime>, readerId: string) =>
  item.type !== 'MEMBERS_CHANGED' &&
  item.type !== 'DELETED_THREAD_PARENT' &&
  item.createdByUser.globalId !== readerId &&
  (!parentId || isUserParticipant !== false);
