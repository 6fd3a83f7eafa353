/*
 * Covers the team chat: chats with their members and attachments, the messages in them, and
 * threads. The three groups are merged into one object under the key `teamchat`. Lists share the
 * paging defaults of `toPage`, and the search for a message's page uses the same default size, so
 * its result fits a timeline loaded without a `size`. Functions with an id in their path are
 * `async`, which turns an error while building the address into a rejection.
 */
import type { PagedResponse } from '@/model/page';
import { TC_V2_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import type {
  ChatType,
  TeamchatAttachment,
  TeamchatMessageRequest,
  TeamchatThread,
  TeamchatTimelineItem,
  TeamchatUser,
  V2Chat,
} from '@/model/teamChat';
import { teamchatHttpClient, teamchatV2HttpClient } from '../clients';
import type { ByActor, RequestOptions } from '../createHttpClient';
import { path } from '../path';
import { cacheFor } from './cacheFor';

type Paging = { page?: number; size?: number };
type TimelinePage = { id: string } & Paging & RequestOptions;
type UserIds = { userIds: string[] };

/**
 * The defaults replace only `undefined`, so a `size` of 0 is sent as 0. `{ page: 2 }` becomes page
 * 2 with 15 entries.
 */
const toPage = ({ page = 0, size = TC_V2_DEFAULT_SIZE_PER_PAGE }: Paging) => ({ page, size });

const chats = {
  // `type` is separated from the paging because `toPage` returns nothing but `page` and `size`;
  // without a type the parameter is left out.
  getChats: ({ type, ...paging }: Paging & { type?: ChatType }) =>
    teamchatHttpClient.get<PagedResponse<V2Chat>>('/chats', { params: { ...toPage(paging), type } }),
  getChat: async (id: string) => teamchatHttpClient.get<V2Chat>(path`/chats/${id}`),
  createChat: (data: { type: 'DIRECT'; userId: string }) => teamchatHttpClient.post<V2Chat>('/chats', data),
  /** Also the groups to which the user does not belong. */
  searchInGroups: (paging: Paging) =>
    teamchatHttpClient.get<PagedResponse<V2Chat>>('/chats/search', {
      params: { excludeUserGroups: false, ...toPage(paging) },
    }),
  updateChat: async ({ id, data }: { id: string; data: Pick<V2Chat, 'name' | 'description' | 'visibilityStatus'> }) =>
    teamchatHttpClient.put<V2Chat>(path`/chats/${id}`, data),
  deleteChat: async ({ id }: { id: string }) => teamchatHttpClient.delete(path`/chats/${id}`),
  updateChatNotificationsStatus: async ({ id, data }: { id: string; data: Pick<V2Chat, 'notificationStatus'> }) =>
    teamchatHttpClient.put<V2Chat>(path`/chats/${id}/notifications`, data),
  updateChatOwner: async ({ id, data }: { id: string; data: { userId: string } }) =>
    teamchatHttpClient.put<V2Chat>(path`/chats/${id}/owner`, data),
  // The only change to a chat here that demands `by`, so its caller has to name the actor's
  // options.
  updateChatStatus: async ({ id, data }: { id: string; data: Pick<V2Chat, 'status'> }, by: ByActor) =>
    teamchatHttpClient.put<V2Chat>(path`/chats/${id}/status`, data, by),

  // Each entry wraps its user in an object, so callers have to read `user` from it.
  getChatMembers: async ({ id, ...paging }: Paging & { id: string }) =>
    teamchatHttpClient.get<PagedResponse<{ user: TeamchatUser }>>(path`/chats/${id}/members`, {
      params: toPage(paging),
    }),
  addMembersToGroup: async ({ id, data }: { id: string; data: UserIds }) =>
    teamchatHttpClient.post(path`/chats/${id}/members`, data),
  // The `delete` of axios has no argument for a body, so the ids travel in the `data` field of its
  // configuration.
  removeMembersFromGroup: async ({ id, data }: { id: string; data: UserIds }) =>
    teamchatHttpClient.delete(path`/chats/${id}/members`, { data }),

  // A successful answer is held back until two seconds have passed, then kept for three seconds.
  getChatAttachments: async ({ id, ...paging }: Paging & { id: string }) =>
    teamchatHttpClient.get<PagedResponse<TeamchatAttachment>>(path`/chats/${id}/attachments`, {
      params: toPage(paging),
      threshold: 2000,
      cache: { ttl: 3000 },
    }),
};

const messages = {
  // `options` still contains the caller's `cache`, so the merged value has to come after the
  // spread. In the other order, `{ override: true }` would replace it and lose the three seconds.
  getChatTimeline: async ({ id, page, size, ...options }: TimelinePage) =>
    teamchatV2HttpClient.get<PagedResponse<TeamchatTimelineItem>>(path`/chats/${id}/timeline`, {
      ...options,
      params: toPage({ page, size }),
      cache: cacheFor(3000, options.cache),
    }),
  /** The page of the chat's timeline on which the message stands. */
  findMessagePageIndex: async ({ id, messageId }: { id: string; messageId: string }) =>
    teamchatHttpClient.get<{ page: number }>(path`/chats/${id}/timeline/find-page`, {
      params: { messageId, size: TC_V2_DEFAULT_SIZE_PER_PAGE },
    }),
  // Picks two fields, so anything else on the request object stays out of the body.
  sendTeamchatMessage: ({ receiver, payload }: TeamchatMessageRequest, by?: ByActor) =>
    teamchatHttpClient.post<TeamchatTimelineItem>('/messages', { receiver, payload }, by),
  deleteTeamchatMessages: ({ ids }: { ids: string[] }) => teamchatHttpClient.delete('/messages', { data: { ids } }),
  editTeamchatMessages: async ({ text, id }: { text: string; id: string }) =>
    teamchatHttpClient.put<TeamchatTimelineItem>(path`/messages/${id}`, { text }),
  // The operations are `ADDED` and `REMOVED` here, not the values of `BatchedOperation` that
  // conversation messages use.
  reactToTeamchatMessage: async (reaction: { id: string; operation: 'ADDED' | 'REMOVED'; emojiUnicode: string }) =>
    teamchatHttpClient.put(path`/messages/${reaction.id}/reactions`, {
      operation: reaction.operation,
      emojiUnicode: reaction.emojiUnicode,
    }),
  // The second argument of `put` is the body. Without the `undefined`, `by` would be sent as data
  // and the actor would be ignored.
  readTeamchatMessage: async ({ id }: { id: string }, by?: ByActor) =>
    teamchatHttpClient.put(path`/messages/${id}/read`, undefined, by),
};

const threads = {
  getThreads: (paging: Paging) =>
    teamchatHttpClient.get<PagedResponse<TeamchatThread>>('/threads', { params: toPage(paging) }),
  // Sets no cache time of its own: the caller's `cache` is passed on as it is, and without one the
  // default applies.
  getThreadTimeline: async ({ id, page, size, ...options }: TimelinePage) =>
    teamchatHttpClient.get<PagedResponse<TeamchatTimelineItem>>(path`/threads/${id}/timeline`, {
      ...options,
      params: toPage({ page, size }),
    }),
  // Takes no id, because it concerns the threads as a whole.
  readThreadsMessages: () => teamchatHttpClient.put('/threads/read'),
};

/**
 * The extra level keeps these names apart from the endpoints that `RestApi` spreads into one
 * object. Within it, a name used in two groups would silently resolve to the later one.
 */
export const teamchat = { teamchat: { ...chats, ...messages, ...threads } };
