import type { Update } from '@reduxjs/toolkit';
import type { V2Chat } from '@/model/teamChat';

type Count = Pick<V2Chat, 'unreadMessageCount'>;

/** The platform lists only chats with something unread: in all others everything is read. */
export function setUnreadCounts(chats: Record<string, Count>, updates: readonly Update<Count, string>[]) {
  const counts = new Map(updates.map(({ id, changes }) => [id, changes.unreadMessageCount]));
  for (const [id, chat] of Object.entries(chats)) chat.unreadMessageCount = counts.get(id) ?? 0;
}
