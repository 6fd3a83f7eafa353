import { navigate, navigationRef, replace } from '@/core/navigation/navigationService';
import type { TeamchatChatRouteParams } from '@/core/navigation/types';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import type { V2Chat } from '@/model/teamChat';
import { createDirect, joinGroup } from '../state/chatActions';
import { isGroupChat, OverviewCategories } from '../state/records';
import { getDirectWithUser, isHasDirectWithUser } from '../state/selectDirects';

/** A group as the search finds it, or a person. */
export type ChatTarget = V2Chat | { id: string; type?: undefined };

const getRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/**
 * The sheet or chat from which a chat starts gives way to it. The tabs stay below. Whoever has gone elsewhere meanwhile
 * stays there.
 */
function openChat(params: TeamchatChatRouteParams, origin?: { key: string }) {
  const route = getRoute();
  if (route?.key !== origin?.key) return;
  (route?.name === 'Overview' ? navigate : replace)('TeamchatChat', params);
}

/**
 * Opens the chat with a group or a person; the group is joined and the direct created when needed. Without `open` it only
 * sees to it that the chat exists. Fails when that fails.
 */
export async function startChat(target: ChatTarget, open = true, isNestedChat = false) {
  if (!target.id) return;
  const origin = getRoute();
  if (isGroupChat(target)) {
    const member = getSignedInUserIds(store.getState());
    if (!target.isUserInMembers) {
      if (!member.id || !member.globalId) return;
      await store.dispatch(joinGroup({ id: target.id, member, fallback: target })).unwrap();
    }
    if (open) openChat({ id: target.id, type: OverviewCategories.group, isNestedChat }, origin);
    return;
  }
  if (!isHasDirectWithUser(store.getState(), target.id))
    await store.dispatch(createDirect({ userId: target.id })).unwrap();
  // Not there when the workspace has changed meanwhile.
  const direct = getDirectWithUser(store.getState(), target.id);
  if (open && direct) openChat({ id: direct.id, type: OverviewCategories.direct, isNestedChat }, origin);
}
