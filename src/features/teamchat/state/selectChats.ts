import { createSelector } from '@reduxjs/toolkit';
import { getSignedInUser, getSignedInUserIds } from '@/core/store/account/selectors';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import { getSending } from '@/features/composer/state/selectors';
import { EMPTY_PAGE } from '@/model/page';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { getItemsUnderWay } from '../logic/itemsUnderWay';
import { toChatRows } from '../logic/toChatRows';
import { timelines } from './timelines';
import { getTeamchat } from './v2teamchat';

const NO_ITEMS: TeamchatTimelineItem[] = [];
const PREVIEWED = 5;

const getTimeline = (state: RootState, chatId?: string) => (chatId ? getTeamchat(state).chats[chatId] : undefined);

export const getChatHelpers = createHelpersSelector(getTimeline);

export const getChatPage = (state: RootState, chatId?: string) => getTimeline(state, chatId)?.page ?? EMPTY_PAGE;

/** How far the messages are loaded. */
export const getChatReach = (state: RootState, chatId?: string) => timelines.getReach(getTimeline(state, chatId));

/** All stored messages of a chat, newest first. There can be gaps: the list of threads stores single old messages. */
export const getChatMessages = createSelector(
  [(state: RootState, chatId?: string) => getTimeline(state, chatId)?.items],
  (table) => (table ? table.ids.flatMap((id) => table.entities[id] ?? []) : NO_ITEMS),
);

/** The newest messages up to the first gap. Empty while the chat is not loaded. */
export function getLoadedMessages(state: RootState, chatId?: string) {
  const timeline = getTimeline(state, chatId);
  return timeline?.part ? timelines.getUnbroken(timeline) : NO_ITEMS;
}

export const getChatSize = (state: RootState, chatId?: string) => getLoadedMessages(state, chatId).length;

export const getChatMessage = (state: RootState, chatId?: string, itemId?: string): TeamchatTimelineItem | undefined =>
  itemId ? getTimeline(state, chatId)?.items.entities[itemId] : undefined;

/** The newest five messages of a chat, without replies and shared items. Empty while the chat is not loaded. */
export const getFirstFiveMessages = createSelector([getLoadedMessages], (items) =>
  items.filter(({ type }) => type === 'MESSAGE').slice(0, PREVIEWED),
);

/** The rows of a chat, including the messages being sent. */
export const getChatMessagesWithDateDividers = createSelector(
  [
    getLoadedMessages,
    getSending,
    (state: RootState, chatId?: string) => getTimeline(state, chatId)?.part !== undefined,
    (state: RootState) => getSignedInUserIds(state).id,
    getSignedInUser,
  ],
  (loaded, sendings, isThere, ownId, user) =>
    toChatRows(isThere ? [...getItemsUnderWay(loaded, sendings, user).reverse(), ...loaded] : NO_ITEMS, ownId),
);

/** The message being edited. */
export const getMessageToEdit = (state: RootState) => getTeamchat(state).helpers.messageToEdit;
