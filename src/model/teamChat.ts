/** The unread count of one direct, group or thread. */
export type UnreadChatEntry =
  | { type: 'DIRECT' | 'GROUP'; chatId: string; unreadMessageCount: number }
  | { type: 'THREAD'; threadId: string; unreadMessageCount: number };
