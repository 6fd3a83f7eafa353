/*
 * Decides whether a team chat item counts as unread, and puts one more message into the list of
 * unread entries. The list that is passed in stays unchanged.
 */
import type { EventTime, TimelineEvent, UnreadChatEntry } from '@/model/teamChat';

type Event = TimelineEvent<EventTime>;

/** Whether the item waits to be read. `ownId`: the signed-in user's. */
export const isUnreadNews = ({ item, parentId, isUserParticipant }: Event, ownId?: string) =>
  item.type !== 'MEMBERS_CHANGED' &&
  item.type !== 'DELETED_THREAD_PARENT' &&
  item.createdByUser.id !== ownId &&
  (!parentId || isUserParticipant !== false);

/** The workspace's unread chats with one more message. */
export function addUnreadItem(list: readonly UnreadChatEntry[], { chat, parentId }: Event): UnreadChatEntry[] {
  // A reply matches only the entry of its thread, so the counts of a chat and its threads stay
  // apart.
  const isSame = (entry: UnreadChatEntry) =>
    entry.type === 'THREAD' ? entry.threadId === parentId : !parentId && entry.chatId === chat.id;
  const unreadMessageCount = (list.find(isSame)?.unreadMessageCount ?? 0) + 1;
  const entry: UnreadChatEntry = parentId
    ? { type: 'THREAD', threadId: parentId, unreadMessageCount }
    : { type: chat.type, chatId: chat.id, unreadMessageCount };
  // The counted entry moves to the end: one with 2 leaves its place and returns last with 3.
  return [...list.filter((one) => !isSame(one)), entry];
}
