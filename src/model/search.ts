import type { ConversationTypeValue } from './conversation';

/** What the search service keeps, one collection each for every workspace. */
export const TypesenseSearchCollections = {
  csMessages: 'cs_messages',
  csContacts: 'cs_contacts',
  csAttachments: 'cs_attachments',
  csNotes: 'cs_notes',
  tcAttachments: 'tc_attachments',
  tcMessages: 'tc_messages',
  tcUsers: 'tc_users',
  tcGroups: 'tc_groups',
} as const;
export type TypesenseSearchCollection = (typeof TypesenseSearchCollections)[keyof typeof TypesenseSearchCollections];

export type TypesenseSearchRequest = {
  /** The collection, "_" and the workspace's global id. */
  collection: string;
  q: string;
  /** Counted from 1. */
  page: number;
  per_page: number;
  query_by: string;
  query_by_weights?: string;
  infix: string;
  filter_by?: string;
  highlight_start_tag: string;
  highlight_end_tag: string;
};

type NamedValue = { name: string; value: string };

/** A found record. Times are milliseconds. */
export type SearchDocument = { id: string } & (
  | {
      collectionNamePrefix: 'CS_MESSAGES';
      payload: string;
      conversationId: string;
      conversationType: ConversationTypeValue;
      timestamp: number;
      contact: { firstName?: string; lastName?: string; email?: string };
    }
  | { collectionNamePrefix: 'CS_NOTES'; payload: string; conversationId: string; timestamp: number }
  | {
      collectionNamePrefix: 'CS_ATTACHMENTS';
      name: string;
      messageId: string;
      conversationId: string;
      messageTimestamp: number;
      timestamp: number;
    }
  | { collectionNamePrefix: 'CS_CONTACTS'; displayName: string; handles?: NamedValue[]; attributes?: NamedValue[] }
  | { collectionNamePrefix: 'TC_USERS'; firstName: string; lastName: string }
  | {
      collectionNamePrefix: 'TC_GROUPS';
      name: string;
      groupType: 'PUBLIC' | 'CLOSED';
      accessibleToUserIds: string[];
    }
  | {
      collectionNamePrefix: 'TC_MESSAGES';
      payload: string;
      chatId: string;
      threadId?: string;
      messageSenderId: string;
      messageSenderName: string;
    }
  | { collectionNamePrefix: 'TC_ATTACHMENTS'; name: string; messageId: string; chatId: string; threadId?: string }
);

type MatchedTokens = { value?: { matched_tokens?: string[] } };

export type SearchHit = {
  document?: SearchDocument;
  text_match_info?: { score: string | number };
  /** Lists in which nothing matched are left out. */
  highlight?: { handles?: MatchedTokens[]; attributes?: MatchedTokens[] };
};

export type SearchAnswer = { results?: { hits?: SearchHit[] }[] };
