import { createSelector } from '@reduxjs/toolkit';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import { getUnreadChatsById } from '@/core/unread/selectors';
import type { V2Chat } from '@/model/teamChat';
import { getSortedGroups } from '../logic/getSortedGroups';
import { groupRecords } from './groups';
import { getTeamchat } from './v2teamchat';

/** The chats of one type, for the overview. */
export type ChatOverview = {
  unread: V2Chat[];
  read: V2Chat[];
  /** True if there is no such chat at all, including archived ones, which the overview does not show. */
  isEmpty: boolean;
};

/** Takes over the present unread counts: those in the chats are as old as the last load. */
export const withUnreadCounts = (chats: readonly V2Chat[], unread: ReturnType<typeof getUnreadChatsById>): V2Chat[] =>
  chats.map((chat) => {
    const unreadMessageCount = unread[chat.id]?.unreadMessageCount ?? 0;
    return chat.unreadMessageCount === unreadMessageCount ? chat : { ...chat, unreadMessageCount };
  });

export function toOverview(
  chats: readonly V2Chat[],
  isEmpty: boolean,
  sort: (chats: readonly V2Chat[]) => V2Chat[],
): ChatOverview {
  const isUnread = ({ unreadMessageCount }: V2Chat) => unreadMessageCount > 0;
  return {
    unread: sort(chats.filter(isUnread)),
    read: sort(chats.filter((chat) => !isUnread(chat))),
    isEmpty,
  };
}

const getState = (state: RootState) => getTeamchat(state).groups;

const { selectAll, selectById } = groupRecords.getSelectors((state: RootState) => getState(state).groups);

export const getGroupsHelpers = createHelpersSelector(getState);
export const getGroup = (state: RootState, id?: string | null): V2Chat | null => selectById(state, id ?? '') ?? null;

/** Without changes whose outcome is unknown: a form compares with it whether there is still something to save. */
export const getGroupToEdit = createSelector(
  [(state: RootState) => getState(state).groups, (_: RootState, id: string) => id],
  groupRecords.getWithoutUnsure,
);

export const getOverviewGroups = createSelector([selectAll, getUnreadChatsById], (groups, unread) =>
  toOverview(withUnreadCounts(groups, unread), groups.length === 0, getSortedGroups),
);
