import { createSelector } from '@reduxjs/toolkit';
import { getSignedInUser } from '@/core/store/account/selectors';
import type { RootState } from '@/core/store/store';
import { getNotePlace, getSending } from '@/features/composer/state/composers';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { EMPTY_PAGE } from '@/model/page';
import { getStringFromDocument } from '@/model/richText';
import type { TimelineNote, TimelineObject } from '@/model/timeline';
import { addMessagesUnderWay } from '../logic/addMessagesUnderWay';
import { toDisplayList } from '../logic/toDisplayList';
import { getChatNote } from './notes';
import { timelines } from './timelines';

const NO_ENTRIES: TimelineObject[] = [];

const getConversationTimeline = (state: RootState, conversationId?: string) =>
  conversationId ? state.chat[conversationId] : undefined;

export const getChatHelpers = createSelector(
  [
    (state: RootState, conversationId?: string) => getConversationTimeline(state, conversationId)?.isLoading ?? false,
    (state: RootState, conversationId?: string) => getConversationTimeline(state, conversationId)?.isError ?? false,
  ],
  (isLoading, isError) => ({ isLoading, isError }),
);

/** Whether the newest entries are loading. Older pages do not count. */
export function getIsReloading(state: RootState, conversationId?: string) {
  const { isLoading = false, isPaging } = getConversationTimeline(state, conversationId) ?? {};
  return isLoading && !isPaging;
}

/** The paging cursor; all zero while nothing is loaded. */
export const getChatPage = (state: RootState, conversationId?: string) =>
  getConversationTimeline(state, conversationId)?.page ?? EMPTY_PAGE;

/** The page at which the timeline begins: 0 unless it was opened at an older entry. */
export const getChatStartPage = (state: RootState, conversationId?: string) =>
  getConversationTimeline(state, conversationId)?.startPage ?? 0;

/** Whether the newest entries, or those of a jump, have been there. */
export const getIsTimelineLoaded = (state: RootState, conversationId?: string) =>
  getConversationTimeline(state, conversationId)?.part !== undefined;

/** What is loaded without a gap, newest first. */
export function getChatMessages(state: RootState, conversationId?: string): TimelineObject[] {
  const timeline = getConversationTimeline(state, conversationId);
  return timeline ? timelines.getUnbroken(timeline) : NO_ENTRIES;
}

/** With the messages and notes that are on their way. */
const getShownMessages = createSelector(
  [
    getChatMessages,
    getSending,
    (state: RootState, id?: string) => getSending(state, id && getNotePlace(id)),
    (state: RootState, id?: string) => (id ? getInboxConversationById(state, id)?.type : undefined),
    getSignedInUser,
  ],
  (entries, messages, notes, type, user) => addMessagesUnderWay(entries, [...messages, ...notes], { type, user }),
);

export const getChatMessagesWithDateDividers = createSelector([getShownMessages], toDisplayList);

export const getChatSize = (state: RootState, conversationId?: string) => getChatMessages(state, conversationId).length;

export const getChatMessage = (
  state: RootState,
  conversationId?: string,
  entryKey?: string,
): TimelineObject | undefined => {
  const timeline = getConversationTimeline(state, conversationId);
  return timeline && entryKey ? timelines.getShown(timeline, entryKey) : undefined;
};

/** The text that was typed into a composer and not sent, "" for none. `id`: a conversation, team chat or thread. */
export function selectDraftMessage(state: RootState, id?: string): string {
  const value: unknown = id && state.chatsDraft.entities[id]?.value;
  // Older versions have left records on some devices.
  return typeof value === 'string' ? value : '';
}

/**
 * A note as an entry of the timeline, also when the timeline does not hold it: then its text names people as
 * "@[name](id)".
 */
export function getNote(state: RootState, conversationId?: string, noteId?: string): TimelineNote | undefined {
  const entry = getChatMessage(state, conversationId, noteId);
  if (entry?.timelineType === 'NOTE') return entry;
  const note = getChatNote(state, conversationId, noteId);
  if (!note) return undefined;
  const { id, createdAt, contactId = '', content, writtenBy, reactions } = note;
  return {
    timelineType: 'NOTE',
    noteId: id,
    conversationId: note.conversationId,
    contactId,
    timestamp: createdAt,
    content: getStringFromDocument(content),
    writtenBy,
    reactions,
  };
}
