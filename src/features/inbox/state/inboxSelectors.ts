import { createSelector } from '@reduxjs/toolkit';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { RootState } from '@/core/store/store';
import type { InboxReference, WorkspaceInbox } from '@/model/conversation';
import { byName } from '../logic/byName';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../logic/listSettings';
import { getFlatFilters } from './filterSelectors';

export const getInboxes = (state: RootState) => state.inboxes.inboxes;
export const getExpandedInboxId = (state: RootState) => state.inboxes.expandedInboxId;

export const getInboxById = (state: RootState, inboxId?: string | null): WorkspaceInbox | null =>
  getInboxes(state).find(({ id }) => id === inboxId) ?? null;

export const getAccessibleInboxes = createSelector([getInboxes], (inboxes) =>
  inboxes.filter(({ accessAllowed }) => accessAllowed),
);

export const getMutedInboxes = createSelector([getAccessibleInboxes], (inboxes) =>
  inboxes.filter(({ notificationsEnabled }) => !notificationsEnabled),
);

/** Best match first; without a query all. */
export const getQueriedInboxes = createSelector(
  [getInboxes, (_: RootState, query?: string) => query],
  (inboxes, query) => (query ? fuzzySearch(inboxes, query, ['name']) : inboxes),
);

/** What a conversation can be moved to, by access and name. The titles are keys and are not shown. */
export const getSectionedInboxes = createSelector(
  [getQueriedInboxes, (_: RootState, _query?: string, excluded?: Partial<InboxReference>) => excluded?.id],
  (inboxes, excludedId) => {
    const offered = inboxes.filter(({ id }) => id !== excludedId).sort(byName);
    const accessible = offered.filter(({ accessAllowed }) => accessAllowed);
    const others = offered.filter(({ accessAllowed }) => !accessAllowed);
    return [
      { title: 'Inboxes', type: 'IGNORE' as const, data: accessible },
      { title: 'No Access', type: accessible.length > 0 ? ('DIVIDER' as const) : ('IGNORE' as const), data: others },
    ].filter(({ data }) => data.length > 0);
  },
);

/** The row of the drawer whose view the filters show, as "<inbox id or main>:<view>". */
const getSelectedIdentifier = createSelector([getFlatFilters], (filters) => {
  const { inbox, readStatus, highlighted, status, assignmentStatus } = filters;
  const getView = () => {
    if (readStatus === 'UNREAD') return readStatus;
    if (highlighted) return 'highlighted';
    return NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status) ? status : assignmentStatus[0];
  };
  return [inbox.id || 'main', getView()].filter(Boolean).join(':');
});

export const getIsSelectedInbox = (state: RootState, identifier?: string) =>
  Boolean(identifier) && getSelectedIdentifier(state) === identifier;
