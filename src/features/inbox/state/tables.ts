import { createEntityAdapter } from '@reduxjs/toolkit';
import { createRecords } from '@/core/store/records';
import { ConversationStatus, type ConversationStatusValue } from '@/model/conversation';
import { getActivityTime } from '../logic/getActivityTime';
import type { InboxConversation, InboxHelper } from './types';

/** Newest activity first. */
export const conversations = createRecords<InboxConversation>({
  sortComparer: (a, b) => {
    const [first, second] = [getActivityTime(a), getActivityTime(b)];
    return first === second ? 0 : second - first;
  },
});

export const helpersAdapter = createEntityAdapter<InboxHelper>();

/** The page of a list that has not loaded yet. */
export const INBOX_PAGE: InboxHelper['page'] = { current: 0, next: 0, max: 1, previous: 0 };

const { Open, Snoozed, Done, Trash, Spam } = ConversationStatus;
export const DEFAULT_INBOX_HELPERS: InboxHelper[] = [Open, Snoozed, Done, Trash, Spam].map((id) => ({
  id,
  isError: false,
  isLoading: false,
  page: INBOX_PAGE,
}));

export const getPendingInboxHelpers = (status: ConversationStatusValue): InboxHelper[] =>
  DEFAULT_INBOX_HELPERS.map((helper) => ({ ...helper, isLoading: helper.id === status }));
