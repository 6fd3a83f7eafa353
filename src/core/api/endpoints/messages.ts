/*
 * Loads a conversation's timeline, finds the page on which an entry stands, and sends, marks,
 * deletes and reacts to messages. Finding a page and loading it belong together: the page number
 * is only right for the page size with which it was requested. Functions with an id in their path
 * are `async`, so a refused id rejects the promise.
 */
import { BatchedOperation, type BatchedOperationValue } from '@/model/batchedOperation';
import type { SendMessageRequest, SendMessageResponse } from '@/model/message';
import type { PagedResponse } from '@/model/page';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import type { MessageAttachment, TimelineObject } from '@/model/timeline';
import { httpClient, v2tHttpClient, v3HttpClient, v4HttpClient, v9HttpClient } from '../clients';
import type { ByActor, RequestOptions } from '../createHttpClient';
import { path } from '../path';
import { cacheFor } from './cacheFor';

/**
 * The kinds of entries that a timeline requests. Answers name some of them differently: what is requested as "LABEL"
 * comes as "CONVERSATION_LABEL".
 */
const ASKED_KINDS = [
  'INBOX_MAPPING',
  'LABEL',
  'MESSAGE',
  'NOTE',
  'OPT_IN_OUT',
  'STATUS',
  'LIVE_CHAT_SESSION',
  'USER_ASSIGNMENT',
  'WHATS_APP_AD_MESSAGE',
  'SNOOZE_CREATED',
  'SNOOZE_DELETED_BY_USER',
  'SNOOZE_DELETED_BY_NEW_MESSAGE',
  'SNOOZE_UPDATED',
  'SNOOZE_EXPIRED',
];

type TimelinePage = { id: string; page?: number; size?: number } & Pick<RequestOptions, 'signal' | 'cache' | 'actor'>;

/**
 * Notes name these fields differently from messages, which use `emoji` and `operation`.
 */
const reactToNote = async (id: string, emojiUnicode: string, noteReactionOperation: BatchedOperationValue) =>
  httpClient.post(path`/notes/${id}/reactions`, { emojiUnicode, noteReactionOperation });

export const messages = {
  // Use the same `size` here as in the search for a page. With pages counted from 0, the entry at
  // index 25 is on page 1 for a size of 20, but on page 2 for a size of 10. `cache: false` is
  // passed on unchanged; otherwise five seconds is the default.
  getTimeline: async ({ id, page, size, cache, ...options }: TimelinePage) =>
    v9HttpClient.get<PagedResponse<TimelineObject>>(path`/conversations/${id}/timeline`, {
      ...options,
      params: { page, size, types: ASKED_KINDS },
      cache: cacheFor(5000, cache),
    }),
  /** The page of the conversation's timeline on which the message stands. */
  getMessagePageIndex: async (id: string, conversationId: string, size = CS_V5_DEFAULT_SIZE_PER_PAGE) =>
    httpClient.get<{ page: number }>(path`/messages/${id}/find-page`, { params: { conversationId, size } }),
  /** The page of the conversation's timeline on which the note stands. */
  getNotePageIndex: async (noteId: string, conversationId: string, size = CS_V5_DEFAULT_SIZE_PER_PAGE) =>
    httpClient.get<{ page: number }>(path`/notes/${noteId}/find-page`, { params: { noteId, conversationId, size } }),

  sendMessage: (data: SendMessageRequest, by?: ByActor) =>
    v4HttpClient.post<SendMessageResponse>('/messages', data, by),
  resendMessage: async (id: string) => httpClient.post(path`/messages/${id}/resend`),
  // The id stays a single path segment: `../notes` is sent as `..%2Fnotes`, so it cannot lead to
  // another endpoint.
  readMessage: async (id: string) => httpClient.put(path`/messages/${id}/read`),
  deleteFailedMessage: async (id: string) => httpClient.delete(path`/messages/${id}`),

  // Adds the reaction unless `operation` says otherwise. Reactions to notes have a function for
  // each direction instead.
  reactToMessage: async (reaction: { id: string; emoji: string; operation?: BatchedOperationValue }) =>
    v3HttpClient.post(path`/messages/${reaction.id}/reactions`, {
      emoji: reaction.emoji,
      operation: reaction.operation ?? BatchedOperation.add,
    }),
  reactions: {
    note: {
      add: (id: string, emojiUnicode: string) => reactToNote(id, emojiUnicode, BatchedOperation.add),
      remove: (id: string, emojiUnicode: string) => reactToNote(id, emojiUnicode, BatchedOperation.remove),
    },
  },

  // Without `size` the parameter is left out, and the platform decides how many attachments a page
  // has.
  getAllAttachments: (conversationId: string, page: number, size?: number) =>
    v2tHttpClient.get<PagedResponse<MessageAttachment>>('/attachments', {
      params: { conversationId, types: ['IMAGE', 'VIDEO', 'DOCUMENT'], page, size },
    }),
};
