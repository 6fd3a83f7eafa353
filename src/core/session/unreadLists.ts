/*
 * Loads the unread customer conversations and the unread team chats, each through one generated
 * group of hook and cache functions, and counts them. The counting functions take a list that is
 * already loaded and collect ids in a `Set`, so a duplicate counts once and an empty list gives 0.
 */
import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import type { UnreadConversation } from '@/model/conversation';
import type { UnreadChatEntry } from '@/model/teamChat';

/** The unread customer conversations of the client's workspace. */
export const {
  useQuery: useUnreadConversationList,
  fetchFn: fetchUnreadConversationList,
  createCacheKey: createUnreadConversationListCacheKey,
  setQueriesData: setUnreadConversationListQueriesData,
  invalidateQueries: invalidateUnreadConversationList,
} = smartQueryHookGenerator<UnreadConversation[]>({ endpoint: 'GET /v1/conversations/unread' });

/** The unread directs, groups and threads of the client's workspace. */
export const {
  useQuery: useUnreadList,
  fetchFn: fetchUnreadList,
  createCacheKey: createUnreadListCacheKey,
  setQueryData: setUnreadList,
  invalidateQueries: invalidateUnreadList,
} = smartQueryHookGenerator<UnreadChatEntry[]>({ endpoint: 'GET /teamchat/v1/chats/unread' });

/** Whatever the filters of the inbox say. */
export const getTotalUnreadOpenConversationsCountWithoutFilters = (list: readonly UnreadConversation[]) =>
  new Set(list.filter(({ status }) => status === 'OPEN').map(({ id }) => id)).size;

/**
 * A thread counts by its own id, other entries by their chat's. Threads 'a' and 'b' of chat 'c'
 * and an entry for 'c' itself give 3; a second entry for 'c' adds nothing.
 */
export const getTotalUnreadChatsCount = (list: readonly UnreadChatEntry[]) =>
  new Set(list.map((entry) => (entry.type === 'THREAD' ? entry.threadId : entry.chatId))).size;
