/*
 * Selects the found groups, singly or all together, and merges them with the loaded team members
 * for a query. In the merged list the groups go in before the members, and it is computed again
 * only when the groups, the members or the query change.
 */
import { createSelector } from '@reduxjs/toolkit';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import { selectLoadedMembers } from '@/core/store/team/selectors';
import type { V2Chat } from '@/model/teamChat';
import { filterByQuery, type TeamchatReceiver } from '../logic/receivers';
import { foundGroups } from './search';
import { getTeamchat } from './v2teamchat';

const getState = (state: RootState) => getTeamchat(state).search;

const { selectAll, selectById } = foundGroups.getSelectors((state: RootState) => getState(state).groups);

export const getSearchHelpers = createHelpersSelector(getState);
export const getGroupsFromSearch = selectAll;
/**
 * A group that is not in the table gives null, not undefined.
 */
export const getGroupFromSearch = (state: RootState, id?: string | null): V2Chat | null =>
  selectById(state, id ?? '') ?? null;

/** The groups and people that match the query. Without a query all of them. */
export const getQueriedSearch = createSelector(
  [selectAll, selectLoadedMembers, (_: RootState, query = '') => query],
  (groups, members, query) => filterByQuery([...groups, ...members] satisfies TeamchatReceiver[], query),
);
