import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/store';
import type { V2Chat } from '@/model/teamChat';
import { getSortedGroups } from '../logic/getSortedGroups';
import { createHelpersSelector } from './createHelpersSelector';
import { groupRecords } from './groups';
import { getTeamchat } from './v2teamchat';

/** The chats of one type, for the overview. */
export type ChatOverview = {
  unread: V2Chat[];
  read: V2Chat[];
  /** True if there is no such chat at all, including archived ones, which the overview does not show. */
  isEmpty: boolean;
  /** The number of unread messages in all of them. */
  unreadCount: number;
};

export function toOverview(
  chats: readonly V2Chat[],
  isEmpty: boolean,
  sort: (chats: readonly V2Chat[]) => V2Chat[],
): ChatOverview {
  const isUnread = ({ unreadMessageCount }: V2Chat) => unreadMessageCount > 0;
  const unread = chats.filter(isUnread);
  return {
    unread: sort(unread),
    read: sort(chats.filter((chat) => !isUnread(chat))),
    isEmpty,
    unreadCount: unread.reduce((sum, { unreadMessageCount }) => sum + unreadMessageCount, 0),
  };
}

const getState = (state: RootState) => getTeamchat(state).groups;

const { selectAll, selectById, selectTotal } = groupRecords.getSelectors((state: RootState) => getState(state).groups);

export const getGroupsHelpers = createHelpersSelector(getState);
export const getGroup = (state: RootState, id?: string | null): V2Chat | null => selectById(state, id ?? '') ?? null;
export const getIsEmptyGroups = (state: RootState) => selectTotal(state) === 0;

export const getOverviewGroups = createSelector([selectAll], (groups) =>
  toOverview(groups, groups.length === 0, getSortedGroups),
);
