/*
 * Reads and changes contacts together with their handles, attributes, conversations and lists. The
 * endpoints are spread over several API versions, so each function picks its own client. Functions
 * that put an id into the address are `async`: if building the address throws, the caller gets a
 * rejected promise instead of an exception.
 */
import type { BatchedOperationValue } from '@/model/batchedOperation';
import type {
  Contact,
  ContactAttribute,
  ContactAttributeDisplayPreference,
  ContactConversation,
  ContactHandleSearchResult,
  ContactListSummary,
  ContactUpdatePatch,
  NewContactHandle,
  NewContactRequest,
  ReachableInbox,
  UploadContact,
} from '@/model/contact';
import type { PagedResponse } from '@/model/page';
import { httpClient, v2tHttpClient, v3HttpClient, v5HttpClient } from '../clients';
import type { ByActor, RequestOptions } from '../createHttpClient';
import { path } from '../path';
import { cacheFor } from './cacheFor';

/**
 * For reads that callers may abort but whose caching they cannot change.
 */
type Signal = Pick<RequestOptions, 'signal'>;

export const contacts = {
  // The id is sent twice, in the path and as a parameter. The answer is kept for one second only.
  getContactById: async (contactId: string, { signal }: Signal = {}) =>
    v5HttpClient.get<Contact>(path`/contacts/${contactId}`, {
      params: { contactId, amountOfRecentConversations: 5 },
      signal,
      cache: { ttl: 1000 },
    }),
  getContactDetails: async (id: string, by?: ByActor) =>
    v2tHttpClient.get<Contact>(path`/contacts/${id}/details`, { ...by, cache: { ttl: 3000 } }),
  // The defaults are sent too: a call with `{}` requests `page=0&q=&size=50`, with an empty `q`
  // rather than none.
  getContactHandles: ({ page = 0, q = '', size = 50, signal }: { page?: number; q?: string; size?: number } & Signal) =>
    v2tHttpClient.get<PagedResponse<ContactHandleSearchResult>>('/contacts/contact-handles', {
      params: { page, q, size },
      signal,
      cache: { ttl: 7000 },
    }),
  // Names no `cache`, so the response cache applies its default time.
  getEntrypoints: ({ contactHandleId, signal }: { contactHandleId: string } & Signal) =>
    httpClient.get<ReachableInbox[]>('/contacts/entrypoints', { params: { contactHandleId }, signal }),
  addContact: (data: NewContactRequest) => httpClient.post<Contact>('/contacts', data),
  // `by` is required here, so a caller has to decide for whom the upload is sent.
  addContacts: (uploaded: UploadContact[], by: ByActor) =>
    v2tHttpClient.post('/contact-uploads/mobile', { contacts: uploaded }, by),
  updateContact: async ({ id, changes }: { id: string; changes: ContactUpdatePatch[] }, options?: RequestOptions) =>
    httpClient.patch(path`/contacts/${id}`, changes, options),
  // Deletes through a PUT that takes a list, hence the single id in an array.
  deleteContact: (id: string) => v2tHttpClient.put('/contacts/deleted', { ids: [id] }),
  addContactHandle: async ({ id, handle }: { id: string; handle: NewContactHandle }, options?: RequestOptions) =>
    httpClient.post(path`/contacts/${id}/contact-handles`, handle, options),
  // All handles go in one request; the contact's id is in the path and the handles' ids are in the
  // body.
  deleteContactHandle: async ({ id, handleIds }: { id: string; handleIds: string[] }, options?: RequestOptions) =>
    httpClient.put(path`/contacts/${id}/contact-handles/deleted`, { handleIds }, options),
  // Five seconds is only the default: `{ override: true }` becomes `{ ttl: 5000, override: true
  // }`, and `false` stays `false`.
  getUserConversations: async (contactId: string, { cache, actor }: Pick<RequestOptions, 'cache' | 'actor'> = {}) =>
    v3HttpClient.get<ContactConversation[]>(path`/contacts/${contactId}/conversations`, {
      actor,
      cache: cacheFor(5000, cache),
    }),

  contactAttributes: {
    // Arrays are sent as repeated keys, `types=DATEONLY&types=DATETIME` and so on. A new type or
    // origin has to be added here before it is requested.
    getContactAttributes: () =>
      v2tHttpClient.get<ContactAttribute[]>('/contact-attributes', {
        params: {
          types: ['DATEONLY', 'DATETIME', 'MULTI_SELECT', 'NUMBER', 'SINGLE_SELECT', 'TEXT', 'BUILTIN'],
          originTypes: ['CUSTOM', 'HUBSPOT'],
        },
        cache: { ttl: 5000 },
      }),
    getContactAttributesDisplayPreferences: () =>
      httpClient.get<ContactAttributeDisplayPreference[]>('/contact-attributes/display-preferences', {
        cache: { ttl: 5000 },
      }),
  },
  contactList: {
    getContactList: () => v2tHttpClient.get<ContactListSummary[]>('/contact-lists', { cache: { ttl: 7000 } }),
    // The id belongs to the path, so the body is built from the other two fields instead of
    // passing `change` on.
    updateContactList: async (change: { id: string; operation: BatchedOperationValue; contactIds: string[] }) =>
      httpClient.post(path`/contact-lists/${change.id}/contacts`, {
        operation: change.operation,
        contactIds: change.contactIds,
      }),
  },
};
