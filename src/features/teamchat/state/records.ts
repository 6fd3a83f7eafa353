import type { Page } from '@/model/page';
import type { ChatType, UnreadChatEntry, V2Chat } from '@/model/teamChat';

/** The sections of the overview. "group" and "direct" are also the chat types in route parameters. */
export const OverviewCategories = { unread: 'unread', group: 'group', direct: 'direct' } as const;
export type OverviewCategory = (typeof OverviewCategories)[keyof typeof OverviewCategories];

/** The first paging state of the lists of direct chats, groups and found groups. Other lists start with `EMPTY_PAGE`. */
export const FIRST_PAGE: Page = { current: 0, next: 1, previous: 0 };

type MaybeChat = { type?: string } | null | undefined;

export const isGroupChat = (chat: MaybeChat): chat is V2Chat & { type: 'GROUP' } => chat?.type === 'GROUP';
export const isDirectChat = (chat: MaybeChat): chat is V2Chat & { type: 'DIRECT' } => chat?.type === 'DIRECT';

export type UnreadUpdate = { id: string; changes: { unreadMessageCount: number } };
export type UnreadThreadEntry = { id: string; unreadMessageCount: number };

/** The unread counts, by the list that shows them. `count` is the sum. */
export type UnreadChatsByType = {
  directs: UnreadUpdate[];
  groups: UnreadUpdate[];
  threads: UnreadThreadEntry[];
  count: number;
};

const toEntityUpdate = (entry: UnreadChatEntry): UnreadUpdate => ({
  id: ('chatId' in entry && entry.chatId) || ('threadId' in entry ? entry.threadId : ''),
  changes: { unreadMessageCount: entry.unreadMessageCount ?? 0 },
});

export function toEntityUpdateByType(entries: readonly UnreadChatEntry[]): UnreadChatsByType {
  const getUpdates = (type: ChatType) => entries.filter((entry) => entry.type === type).map(toEntityUpdate);
  return {
    directs: getUpdates('DIRECT'),
    groups: getUpdates('GROUP'),
    threads: entries.flatMap((entry) =>
      entry.type === 'THREAD' ? { id: entry.threadId, unreadMessageCount: entry.unreadMessageCount } : [],
    ),
    count: entries.reduce((sum, { unreadMessageCount = 0 }) => sum + unreadMessageCount, 0),
  };
}
