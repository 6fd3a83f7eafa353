import { createSelector } from '@reduxjs/toolkit';
import { getSignedInUser } from '@/core/store/account/selectors';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import { getSending } from '@/features/composer/state/selectors';
import { EMPTY_PAGE } from '@/model/page';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { isSameRun, type TeamchatItemRow, toHeadless } from '../logic/headless';
import { getItemsUnderWay } from '../logic/itemsUnderWay';
import { timelines } from './timelines';
import { getTeamchat } from './v2teamchat';

// In this file `threadId` is the id of the thread's first message.

const NO_REPLIES: TeamchatTimelineItem[] = [];
const NEWEST = 4;

const getTimeline = (state: RootState, threadId?: string) =>
  threadId ? getTeamchat(state).thread[threadId] : undefined;

export const getThreadHelpers = createHelpersSelector(getTimeline);

export const getThreadPage = (state: RootState, threadId?: string) => getTimeline(state, threadId)?.page ?? EMPTY_PAGE;

/** How far the replies are loaded. */
export const getThreadReach = (state: RootState, threadId?: string) => timelines.getReach(getTimeline(state, threadId));

/** The loaded replies of a thread, oldest first. */
export const getThreadMessages = createSelector([getTimeline], (timeline) =>
  timeline ? timelines.getUnbroken(timeline).toReversed() : NO_REPLIES,
);

/** The rows of a thread, including the replies being sent. */
export const getThreadMessagesWithHeadlessMessages = createSelector(
  [getThreadMessages, getSending, getSignedInUser],
  (stored, sendings, user): TeamchatItemRow[] => {
    const replies = [...stored, ...getItemsUnderWay(stored, sendings, user)];
    return replies.map((reply, index) => {
      const before = replies[index - 1];
      return before?.type === 'MESSAGE' && isSameRun(reply, before) ? toHeadless(reply) : reply;
    });
  },
);

export const getThreadSize = (state: RootState, threadId?: string) => getThreadMessages(state, threadId).length;

/** One more than the list of threads shows: it needs the fourth when one of the others is deleted. */
export const getLastFourThreadMessages = createSelector([getThreadMessages], (replies) => replies.slice(-NEWEST));

export const getThreadMessage = (
  state: RootState,
  threadId?: string,
  itemId?: string,
): TeamchatTimelineItem | undefined => (itemId ? getTimeline(state, threadId)?.items.entities[itemId] : undefined);
