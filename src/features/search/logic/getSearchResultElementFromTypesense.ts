/*
 * Turns a raw search record into the result that a row can draw, choosing the shape by the
 * record's `collectionNamePrefix`. Long texts are shortened around the query on the way, and times
 * become ISO texts. Pictures are not part of the records: they are looked up among the team
 * members that the caller passes in. A record of an unknown kind throws, which in `findInInbox`
 * makes the whole search fail.
 */
import type { TeamMember } from '@/core/store/team/team';
import { getTranslator } from '@/i18n/getTranslator';
import { getContentType } from '@/model/fileKinds';
import { getNameString } from '@/model/names';
import type { ContactMatch, SearchDocument, SearchHit, SearchResultElement } from '@/model/search';
import { trimSearchPayload } from './trimSearchPayload';

type ContactDocument = Extract<SearchDocument, { collectionNamePrefix: 'CS_CONTACTS' }>;

/**
 * Returns `undefined` for a missing, empty or unreadable time, and for 0. The check has to come
 * first, since `toISOString` throws on an invalid date.
 */
function toIsoText(time?: number | string) {
  const date = new Date(time || Number.NaN);
  return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
}

/**
 * Finds the contact's field that made it a hit. Highlighted attributes take precedence over
 * handles, and `source` records which of the two it was.
 */
function getMatch(contact: ContactDocument, highlight: SearchHit['highlight'] = {}): ContactMatch | undefined {
  const source = highlight.attributes ? 'ATTRIBUTE' : 'HANDLE';
  const [marks = [], values] =
    source === 'ATTRIBUTE' ? [highlight.attributes, contact.attributes] : [highlight.handles, contact.handles];
  // The marks are in the same order as the contact's values, so an index in one fits the other. If
  // the first mark has no matched tokens and the second has one, the index is 1 and the second
  // value is returned. With no match the index is -1, which yields `undefined`.
  const found = values?.[marks.findIndex(({ value }) => value?.matched_tokens?.length)];
  return found && { ...found, source };
}

type Context = { teamMembers: readonly TeamMember[] };

/** Converts a record of the search service to a result for the lists. */
export function getSearchResultElementFromTypesense(
  document: SearchDocument,
  { teamMembers }: Context,
  query: string,
  highlight?: SearchHit['highlight'],
): SearchResultElement {
  const { id } = document;
  const cut = (text?: string) => trimSearchPayload(text, query);
  // The type comes from the whole name: the shortened one can lack the extension.
  const toFile = (name: string) => ({ fileName: cut(name), contentType: getContentType(name) ?? 'file' });
  // `||` rather than `??`, so that an empty picture address also becomes `undefined`.
  const getPicture = (memberId: string) => teamMembers.find((one) => one.id === memberId)?.profilePicture || undefined;

  switch (document.collectionNamePrefix) {
    case 'CS_MESSAGES': {
      const { contact, conversationId, conversationType, payload, timestamp } = document;
      const name = getNameString(getTranslator(), contact?.firstName, contact?.lastName, contact?.email);
      return {
        type: 'CS_MESSAGE',
        id,
        payload: cut(payload),
        conversation: { id: conversationId, name: cut(name), type: conversationType },
        sentAt: toIsoText(timestamp),
      };
    }
    case 'CS_CONTACTS': {
      const name = (document.displayName ?? '').replace(/\s+/g, ' ');
      const [firstName = '', lastName] = name.split(' ');
      const match = getMatch(document, highlight);
      return { type: 'CS_CONTACT', id, conversationName: cut(name), firstName, lastName, match };
    }
    case 'CS_NOTES': {
      const { conversationId, payload, timestamp } = document;
      return { type: 'CS_NOTE', id, payload: cut(payload), conversationId, timestamp: toIsoText(timestamp) };
    }
    case 'CS_ATTACHMENTS': {
      const { name, messageId, conversationId, messageTimestamp } = document;
      const sentAt = toIsoText(messageTimestamp);
      return { type: 'CS_ATTACHMENT', id, ...toFile(name), messageId, conversationId, sentAt };
    }
    case 'TC_USERS': {
      const { firstName, lastName } = document;
      // The record's id is the member's id here, so it also finds the picture.
      return { type: 'TC_MEMBER', id, firstName, lastName, profileImageUrl: getPicture(id) };
    }
    case 'TC_ATTACHMENTS': {
      const { name, messageId, chatId, threadId } = document;
      // The service can send `null` for a file outside a thread, while the result type knows only
      // a missing value.
      return { type: 'TC_ATTACHMENT', id, ...toFile(name), messageId, chatId, threadId: threadId ?? undefined };
    }
    case 'TC_GROUPS': {
      const { name, groupType, accessibleToUserIds } = document;
      // Without a list of users the group gets an empty one. The row then offers to join, unless
      // the group is already in the store.
      return { type: 'TC_GROUP', id, name: cut(name), accessType: groupType, users: accessibleToUserIds ?? [] };
    }
    case 'TC_MESSAGES': {
      const { payload, chatId, threadId, messageSenderId, messageSenderName } = document;
      // The name comes from the record and the picture from the team, so a sender who is no longer
      // among the members keeps the name and has no picture.
      const createdBy = { displayName: messageSenderName, profileImageUrl: getPicture(messageSenderId) };
      return { type: 'TC_MESSAGE', id, content: cut(payload), chatId, threadId: threadId ?? undefined, createdBy };
    }
    // By the types nothing can arrive here, which is why `document` needs the cast before its
    // prefix can be read. The case is for records whose kind the app does not know.
    default:
      // Not the whole record: crash reports would contain a customer's data.
      throw new Error(`Search result of an unknown kind: ${(document as SearchDocument).collectionNamePrefix}`);
  }
}
