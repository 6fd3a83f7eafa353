import { createEntityAdapter } from '@reduxjs/toolkit';
import { createRecords } from '@/core/store/records';
import { getActivityTime } from '../logic/getActivityTime';
import { isOutdated } from '../logic/toConversationChange';
import type { InboxConversation, InboxHelper } from './types';

/** Newest activity first. */
export const conversations = createRecords<InboxConversation>({
  sortComparer: (a, b) => {
    const [first, second] = [getActivityTime(a), getActivityTime(b)];
    // Two conversations whose activity has no time are both at `Infinity`, and the difference would be `NaN`.
    return first === second ? 0 : second - first;
  },
  // News that arrived during a load are also merged into its answer, which can already have a newer activity.
  merge: (known, news) => {
    const isOld = news.lastActivity && isOutdated(known, news.lastActivity);
    return { ...known, ...news, ...(isOld && { lastActivity: known.lastActivity }) };
  },
});

/**
 * Its ids have the type `string`. With that of a status TypeScript would take for granted that there is an entry for each
 * status, but there is none before the first load.
 */
export const helpersAdapter = createEntityAdapter<InboxHelper, string>({ selectId: ({ id }) => id });

/** The paging state before the first load. */
export const INBOX_PAGE: InboxHelper['page'] = { current: 0, next: 0, previous: 0 };
