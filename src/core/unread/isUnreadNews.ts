import type { EventTime, TimelineEvent } from '@/model/teamChat';

/**
 * Whether a new entry in a team chat counts as unread. `readerId`: the user's global id in that workspace. A user has a
 * different one in each workspace.
 */
export const isUnreadNews = ({ item, parentId, isUserParticipant }: TimelineEvent<EventTime>, readerId: string) =>
  item.type !== 'MEMBERS_CHANGED' &&
  item.type !== 'DELETED_THREAD_PARENT' &&
  item.createdByUser?.globalId !== readerId &&
  (!parentId || isUserParticipant !== false);
