import type { ConversationTypeValue } from './conversation';

/** The collections of the search service. Each workspace has its own. */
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
  /** The collection's name, "_" and the workspace's global id. */
  collection: string;
  q: string;
  /** The first page is 1. */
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

/** A record in the search service. Times are in milliseconds. */
export type SearchDocument = { id: string } & (
  | {
      collectionNamePrefix: 'CS_MESSAGES';
      payload: string;
      conversationId: string;
      conversationType: ConversationTypeValue;
      timestamp: number;
      contact?: { firstName?: string; lastName?: string; email?: string };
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
  | { collectionNamePrefix: 'CS_CONTACTS'; displayName?: string; handles?: NamedValue[]; attributes?: NamedValue[] }
  | { collectionNamePrefix: 'TC_USERS'; firstName: string; lastName: string }
  | {
      collectionNamePrefix: 'TC_GROUPS';
      name: string;
      groupType: 'PUBLIC' | 'CLOSED';
      accessibleToUserIds?: string[];
    }
  | {
      collectionNamePrefix: 'TC_MESSAGES';
      payload: string;
      chatId: string;
      threadId?: string;
      messageSenderId: string;
      /** Missing if the sender has been deleted. */
      messageSenderName?: string;
    }
  | { collectionNamePrefix: 'TC_ATTACHMENTS'; name: string; messageId: string; chatId: string; threadId?: string }
);

type MatchedTokens = { value?: { matched_tokens?: string[] } };

export type SearchHit = {
  document?: SearchDocument;
  text_match_info?: { score: string | number };
  /** Contains only lists in which something was found. */
  highlight?: { handles?: MatchedTokens[]; attributes?: MatchedTokens[] };
};

export type SearchAnswer = { results?: { hits?: SearchHit[] }[] };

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

/** The handle or attribute in which the searched text was found. */
export type ContactMatch = NamedValue & { source: 'HANDLE' | 'ATTRIBUTE' };

/** A search result for display. Long texts are shortened around the searched words. Times are ISO texts. */
export type SearchResults = {
  CS_MESSAGE: {
    type: 'CS_MESSAGE';
    /** Undefined if the result is a whole conversation. */
    id?: string;
    payload: string;
    conversation: { id: string; name: string; type?: string };
    sentAt?: string;
  };
  CS_ATTACHMENT: {
    type: 'CS_ATTACHMENT';
    id: string;
    fileName: string;
    /** A MIME type, or "file" if it is unknown. */
    contentType: string;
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
    createdBy: { displayName?: string; profileImageUrl?: string };
  };
  TC_MEMBER: { type: 'TC_MEMBER'; id: string; firstName: string; lastName: string; profileImageUrl?: string };
  TC_ATTACHMENT: {
    type: 'TC_ATTACHMENT';
    id: string;
    fileName: string;
    /** A MIME type, or "file" if it is unknown. */
    contentType: string;
    messageId: string;
    chatId: string;
    threadId?: string;
  };
  TC_GROUP: { type: 'TC_GROUP'; id: string; name: string; accessType: 'PUBLIC' | 'CLOSED'; users: string[] };
};
export type SearchResultElement = SearchResults[keyof SearchResults];
