import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/store';
import type { Translator } from '@/i18n/Translator';
import type { ConversationStatusValue } from '@/model/conversation';
import type { FlatFilters, SortByFilterValue } from '@/model/filters';
import type { InboxFilters } from './types';

export const getAppliedFilters = (state: RootState) => state.filters;

export const getSorting = ({ sortBy }: InboxFilters, status: ConversationStatusValue): SortByFilterValue =>
  sortBy[status] ?? (status === 'SNOOZED' ? 'SNOOZED_UNTIL' : 'NEWEST');

export const getCurrentSortByFilter = createSelector([getAppliedFilters], (filters) =>
  getSorting(filters, filters.status),
);

/** The filters in the form that the request needs. */
export const toFlatFilters = (filters: InboxFilters) =>
  ({
    ...filters,
    sortBy: getSorting(filters, filters.status),
    categories: filters.categories.length > 0 ? filters.categories.map(({ id }) => id) : undefined,
  }) satisfies FlatFilters;

export const getFlatFilters = createSelector([getAppliedFilters], toFlatFilters);

/** How many groups of filters hide conversations. An inbox and "highlighted" are views with a title of their own. */
const countNarrowing = ({ categories, assignmentStatus, users, conversationType, readStatus }: InboxFilters) =>
  [
    categories.length > 0,
    assignmentStatus.length > 0 || users.length > 0,
    conversationType.length > 0,
    readStatus !== 'ALL',
  ].filter(Boolean).length;

/** Whether the filters hide conversations. A sorting alone hides none. */
export const getIsNarrowed = (state: RootState) => countNarrowing(getAppliedFilters(state)) > 0;

/** How many groups of filters are in use. An unusual sorting counts as one of them. */
export const getAppliedFiltersCount = createSelector([getAppliedFilters], (filters) => {
  const usual = filters.status === 'SNOOZED' ? ['NEWEST', 'SNOOZED_UNTIL'] : ['NEWEST'];
  return countNarrowing(filters) + Number(!usual.includes(getSorting(filters, filters.status)));
});

/** The title over the inbox. */
export function getInboxHeaderName(state: RootState, translator: Translator) {
  const { inbox, highlighted, status, readStatus, assignmentStatus } = getAppliedFilters(state);
  const texts = translator.inbox.drawer;
  if (inbox.name) return inbox.name;
  if (highlighted) return texts.highlighted();
  if (status === 'ARCHIVED') return texts.trash();
  if (status === 'SPAM') return texts.spam();
  if (readStatus === 'UNREAD') return texts.unseen();
  if (readStatus === 'READ') return texts.seen();
  if (assignmentStatus[0] === 'OWN') return texts.assigned();
  if (assignmentStatus[0] === 'UNASSIGNED') return texts.unassigned();
  return texts.all();
}
