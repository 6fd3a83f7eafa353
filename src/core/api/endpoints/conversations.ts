/*
 * Lists conversations by the user's filters, changes them singly or in batches, and reads inboxes
 * and message channels. Parameters that are `undefined` are left out of the address by axios, and
 * the functions rely on this to express "no filter". Functions with an id in their path are
 * `async`, so an error while building the address arrives as a rejection.
 */
import type {
  AssignStatusOperation,
  BatchedConversations,
  Conversation,
  ConversationStatusValue,
  LabelOperation,
  MessageChannel,
  WorkspaceInbox,
} from '@/model/conversation';
import { type FlatFilters, ReadStatusFilter } from '@/model/filters';
import type { PagedResponse } from '@/model/page';
import { httpClient, v2tHttpClient, v3HttpClient, v5HttpClient, v6HttpClient } from '../clients';
import type { RequestOptions } from '../createHttpClient';
import { path } from '../path';
import { cacheFor } from './cacheFor';

type ConversationList = { filters: FlatFilters; page?: number; size?: number } & Pick<
  RequestOptions,
  'signal' | 'cache'
>;

/**
 * `assignees` and `labels` take a list of operations, so each entry can ask for something
 * different; the others send one object for the whole batch.
 */
const batchedActions = {
  markRead: (data: BatchedConversations) => httpClient.post('/conversations/read', data),
  markUnread: (data: BatchedConversations) => httpClient.post('/conversations/unread', data),
  assignees: (data: AssignStatusOperation[]) => v2tHttpClient.put('/conversations/assignees', data),
  inbox: (data: BatchedConversations & { targetInboxId: string }) => httpClient.put('/conversations/inbox', data),
  labels: (data: LabelOperation[]) => v2tHttpClient.put('/conversations/labels', data),
  status: (data: BatchedConversations & { status: ConversationStatusValue }) =>
    httpClient.patch('/conversations/status', data),
  delete: (data: { ids: string[] }) => v3HttpClient.put('/conversations/deleted', data),
};

const snooze = {
  // Addresses the conversation itself, whereas `update` and `delete` put their id into the path of
  // a snooze reminder.
  markSnoozed: async (id: string, snoozedAt: string) =>
    httpClient.patch<Conversation>(path`/conversations/${id}`, { snoozedAt, status: 'SNOOZED' }),
  update: async (id: string, snoozeReminderAt: string) =>
    httpClient.put(path`/snooze-reminders/${id}`, { snoozeReminderAt }),
  // Cancels the reminder by changing its status; no DELETE is sent.
  delete: async (id: string) => httpClient.put(path`/snooze-reminders/${id}/status`, { status: 'CANCELLED' }),
};

export const conversations = {
  // Statuses and users share one parameter: `UNASSIGNED` with `ada` and `bob` gives `assigned`
  // three times. `||` turns an inbox id of `''` into `undefined`, which `??` would send as an
  // empty `inboxId`. `highlighted: false` is left out as well, so it means "do not filter", not
  // "only those without a highlight". Without a status, open conversations are requested.
  getV2Conversations: ({ filters, page, size, signal, cache }: ConversationList) =>
    v6HttpClient.get<PagedResponse<Conversation>>('/conversations', {
      params: {
        page,
        size,
        assigned: [...(filters.assignmentStatus ?? []), ...(filters.users ?? [])],
        inboxId: filters.inbox?.id || undefined,
        labels: filters.categories,
        highlighted: filters.highlighted || undefined,
        readStatus: filters.readStatus === ReadStatusFilter.all ? undefined : filters.readStatus,
        status: filters.status ?? 'OPEN',
        types: filters.conversationType,
        sorting: filters.sortBy,
      },
      threshold: 700,
      signal,
      cache,
    }),
  highlightConversation: async (id: string) => httpClient.post(path`/conversations/${id}/highlight`),
  unhighlightConversation: async (id: string) => httpClient.delete(path`/conversations/${id}/highlight`),
  batchedActions,
  snooze,
  /** One conversation with all its details. */
  getMessageAdditionalData: async (id: string, options?: Pick<RequestOptions, 'signal' | 'actor'>) =>
    v2tHttpClient.get<Conversation>(path`/conversations/${id}/`, { ...options, cache: { ttl: 5000 } }),

  getInboxes: ({ signal }: Pick<RequestOptions, 'signal'> = {}) =>
    v5HttpClient.get<WorkspaceInbox[]>('/inboxes', { signal, cache: { ttl: 5000 } }),
  // An empty `contactId` and an empty `inboxIds` both leave no trace in the address.
  getChannels: (contactId?: string, inboxIds?: string[]) =>
    httpClient.get<MessageChannel[]>('/message-channels', { params: { contactId: contactId || undefined, inboxIds } }),
  // Kept for a minute by default. `cache` is separated from the other options so that `cacheFor`
  // can merge it with that time.
  getMessageChannel: async ({ id, cache, ...options }: { id: string } & RequestOptions) =>
    httpClient.get<MessageChannel>(path`/message-channels/${id}`, { ...options, cache: cacheFor(60_000, cache) }),
};
