import { createSelector } from '@reduxjs/toolkit';
import { getSignedInUser } from '@/core/store/account/selectors';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import { getNotePlace } from '@/features/composer/state/composer';
import { getSending } from '@/features/composer/state/selectors';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { EMPTY_PAGE } from '@/model/page';
import { getStringFromDocument } from '@/model/richText';
import type { TimelineNote, TimelineObject } from '@/model/timeline';
import { addMessagesUnderWay } from '../logic/addMessagesUnderWay';
import { toDisplayList } from '../logic/toDisplayList';
import { getChatNote } from './notes';
import { type ConversationTimeline, timelines } from './timelines';

const NO_ENTRIES: TimelineObject[] = [];

const getConversationTimeline = (state: RootState, conversationId?: string): ConversationTimeline | undefined =>
  conversationId ? state.chat[conversationId] : undefined;

/** The conversations whose timelines are in the store. */
export const getTimelineIds = (state: RootState) => Object.keys(state.chat);

export const getChatHelpers = createHelpersSelector(getConversationTimeline);

/** Whether the timeline is loading. False while only further, older entries load. */
export function getIsReloading(state: RootState, conversationId?: string) {
  const { isLoading = false, isPaging } = getConversationTimeline(state, conversationId) ?? {};
  return isLoading && !isPaging;
}

/** The paging state; all numbers are 0 before the first load. */
export const getChatPage = (state: RootState, conversationId?: string) =>
  getConversationTimeline(state, conversationId)?.page ?? EMPTY_PAGE;

/** How far the entries are loaded. */
export const getChatReach = (state: RootState, conversationId?: string) =>
  timelines.getReach(getConversationTimeline(state, conversationId));

/** The first loaded page: 0 for the newest entries, another one after a jump to an older entry. */
export const getChatStartPage = (state: RootState, conversationId?: string) =>
  getConversationTimeline(state, conversationId)?.startPage ?? 0;

/** Changes whenever the timeline was emptied and has to be loaded again. */
export const getChatClears = (state: RootState, conversationId?: string) =>
  getConversationTimeline(state, conversationId)?.clears ?? 0;

/** Whether a first load has succeeded. */
export const getIsTimelineLoaded = (state: RootState, conversationId?: string) =>
  getConversationTimeline(state, conversationId)?.part !== undefined;

/** The loaded entries up to the first gap, newest first. */
export function getChatMessages(state: RootState, conversationId?: string): TimelineObject[] {
  const timeline = getConversationTimeline(state, conversationId);
  return timeline ? timelines.getUnbroken(timeline) : NO_ENTRIES;
}

/** The loaded entries, including the messages and notes being sent. */
const getShownMessages = createSelector(
  [
    getChatMessages,
    getSending,
    (state: RootState, id?: string) => getSending(state, id && getNotePlace(id)),
    (state: RootState, id?: string) => (id ? getInboxConversationById(state, id)?.type : undefined),
    getSignedInUser,
    getChatStartPage,
  ],
  (entries, messages, notes, type, user, startPage) =>
    // They belong below the newest entry, which is not loaded if the timeline was opened at an older one.
    startPage > 0 ? entries : addMessagesUnderWay(entries, [...messages, ...notes], { type, user }),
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

/** The entry as the platform last told it, without the user's changes that are still being sent. */
export function getToldEntry(state: RootState, conversationId: string, entryKey: string): TimelineObject | undefined {
  const timeline = getConversationTimeline(state, conversationId);
  return timeline && timelines.getTold(timeline.items, entryKey);
}

/**
 * A note as an entry of the timeline. If the timeline has not loaded it, it is taken from the list of notes, and its
 * mentions are written as "@[name](id)".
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
