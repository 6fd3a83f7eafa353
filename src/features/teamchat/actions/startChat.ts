import { getCurrentRoute, navigate, popTo } from '@/core/navigation/navigationService';
import type { TeamchatChatRouteParams } from '@/core/navigation/types';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import type { V2Chat } from '@/model/teamChat';
import { isGroupChat, OverviewCategories } from '../logic/chatTypes';
import { createDirect, joinGroup } from '../state/chatActions';
import { getDirectWithUser, isHasDirectWithUser } from '../state/selectDirects';

/** A group found by the search, or a person. */
type ChatTarget = V2Chat | { id: string; type?: undefined };

/** The screens inside the tabs on which chats are started. Replacing one with a chat would replace all tabs. */
const IN_TABS = ['Overview', 'Threads'];

/**
 * Opens a chat in place of the sheet or chat from which it was started (`origin`). If it is open already, returns to it.
 * Does nothing if the user has opened another screen meanwhile.
 */
function openChat(params: TeamchatChatRouteParams, origin?: { key: string }) {
  const route = getCurrentRoute();
  if (route?.key !== origin?.key) return;
  (IN_TABS.includes(route?.name ?? '') ? navigate : popTo)('TeamchatChat', params);
}

/**
 * Opens the chat with a group or a person. Joins the group or creates the direct chat first if needed, and rejects if
 * that fails. If `open` is false no screen opens.
 */
export async function startChat(target: ChatTarget, open = true) {
  if (!target.id) return;
  const origin = getCurrentRoute();
  if (isGroupChat(target)) {
    if (!target.isUserInMembers) {
      const member = getSignedInUserIds(store.getState());
      await store.dispatch(joinGroup({ id: target.id, member, fallback: target })).unwrap();
    }
    if (open) openChat({ id: target.id, type: OverviewCategories.group }, origin);
    return;
  }
  if (!isHasDirectWithUser(store.getState(), target.id))
    await store.dispatch(createDirect({ userId: target.id })).unwrap();
  // `undefined` if the workspace was changed meanwhile.
  const direct = getDirectWithUser(store.getState(), target.id);
  if (open && direct) openChat({ id: direct.id, type: OverviewCategories.direct }, origin);
}
