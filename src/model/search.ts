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

/** The kinds of results. */
export const AdvancedSearchDataTypes = {
  CSMessage: 'CS_MESSAGE',
  CSAttachment: 'CS_ATTACHMENT',
  CSNote: 'CS_NOTE',
  CSContact: 'CS_CONTACT',
  TCMessage: 'TC_MESSAGE',
  TCMember: 'TC_MEMBER',
  TCAttachment: 'TC_ATTACHMENT',
  TCGroup: 'TC_GROUP',
} as const;

/** The address or attribute by which a contact was found. */
export type ContactMatch = NamedValue & { source: 'HANDLE' | 'ATTRIBUTE' };

/** A found record as the lists show it: long texts are cut around the words that were searched for. Times are ISO texts. */
export type SearchResults = {
  CS_MESSAGE: {
    type: 'CS_MESSAGE';
    /** Missing when the row stands for the conversation as a whole. */
    id?: string;
    payload: string;
    conversation: { id: string; name: string; type?: string };
    sentAt?: string;
  };
  CS_ATTACHMENT: {
    type: 'CS_ATTACHMENT';
    id: string;
    fileName: string;
    messageId: string;
    conversationId: string;
    sentAt?: string;
  };
  CS_NOTE: { type: 'CS_NOTE'; id: string; payload: string; conversationId: string; timestamp?: string };
  CS_CONTACT: {
    type: 'CS_CONTACT';
    id: string;
    conversationName: string;
    firstName: string;
    lastName?: string;
    match?: ContactMatch;
  };
  TC_MESSAGE: {
    type: 'TC_MESSAGE';
    id: string;
    content: string;
    chatId: string;
    threadId?: string;
    createdBy: { displayName: string; profileImageUrl?: string };
  };
  TC_MEMBER: { type: 'TC_MEMBER'; id: string; firstName: string; lastName: string; profileImageUrl?: string };
  TC_ATTACHMENT: {
    type: 'TC_ATTACHMENT';
    id: string;
    fileName: string;
    messageId: string;
    chatId: string;
    threadId?: string;
  };
  TC_GROUP: { type: 'TC_GROUP'; id: string; name: string; accessType: 'PUBLIC' | 'CLOSED'; users: string[] };
};
export type SearchResultElement = SearchResults[keyof SearchResults];
