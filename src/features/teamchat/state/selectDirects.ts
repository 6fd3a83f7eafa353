import { createSelector } from '@reduxjs/toolkit';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import { getUnreadChatsById } from '@/core/unread/selectors';
import type { V2Chat } from '@/model/teamChat';
import { OverviewCategories } from '../logic/chatTypes';
import { sortByKeys } from '../logic/sortByKeys';
import { directRecords } from './directs';
import { getGroup, toOverview, withUnreadCounts } from './selectGroups';
import { getTeamchat } from './v2teamchat';

/** The date above the direct chats of a day. */
export type DirectsDivider = { type: 'divider'; timestamp: string };

const getState = (state: RootState) => getTeamchat(state).directs;

const { selectAll, selectById } = directRecords.getSelectors((state: RootState) => getState(state).directs);

export const getDirectsHelpers = createHelpersSelector(getState);
export const getDirect = (state: RootState, id?: string | null): V2Chat | null => selectById(state, id ?? '') ?? null;

export const getDirectWithUser = (state: RootState, userId?: string | null): V2Chat | undefined =>
  userId ? selectAll(state).find(({ participant }) => participant?.id === userId) : undefined;
export const isHasDirectWithUser = (state: RootState, userId?: string | null) => !!getDirectWithUser(state, userId);

/** Finds a chat by id. Without a `category` only direct chats are searched; '' or `null` searches groups too. */
export function getChat(
  state: RootState,
  id?: string | null,
  category: string | null = OverviewCategories.direct,
): V2Chat | null {
  if (!category) return getDirect(state, id) ?? getGroup(state, id);
  return category.toLowerCase() === OverviewCategories.direct ? getDirect(state, id) : getGroup(state, id);
}

function getNameKey({ participant, id }: V2Chat) {
  const name = `${participant?.firstName ?? ''}${participant?.lastName ?? ''}`.trim();
  return (name || participant?.id || id).toLowerCase();
}

const getCounted = createSelector([selectAll, getUnreadChatsById], withUnreadCounts);

/** An empty record also means that there is no message. */
const hasMessage = ({ lastMessage }: V2Chat) => !!lastMessage && Object.keys(lastMessage).length > 0;

/** The direct chats for the overview. The user's chat with themselves comes first. */
export const getOverviewDirects = createSelector([getCounted, getSignedInUserIds], (directs, { id: ownId }) =>
  toOverview(
    directs.filter((direct) => direct.status === 'OPEN' && hasMessage(direct)),
    directs.length === 0,
    (chats) => sortByKeys(chats, (chat) => [chat.participant?.id === ownId ? 0 : 1, getNameKey(chat)]),
  ),
);

const getTime = ({ lastMessage }: V2Chat) => Date.parse(lastMessage?.createdAt ?? '') || 0;

/** The direct chats, newest first, with a divider for each day. */
export const getDirectsWithMessagesDividedByDate = createSelector([getCounted], (directs) => {
  let day = '';
  return directs
    .filter(hasMessage)
    .toSorted((a, b) => getTime(b) - getTime(a))
    .flatMap((direct): (DirectsDivider | V2Chat)[] => {
      const timestamp = new Date(getTime(direct)).toDateString();
      if (timestamp === day) return [direct];
      day = timestamp;
      return [{ type: 'divider', timestamp }, direct];
    });
});
