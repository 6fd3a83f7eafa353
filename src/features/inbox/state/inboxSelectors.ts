import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/store';
import type { WorkspaceInbox } from '@/model/conversation';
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
