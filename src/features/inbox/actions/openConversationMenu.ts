import { loadPatiently } from '@/core/helpers/loadPatiently';
import { openBottomSheet, watchCurrentScreen } from '@/core/navigation/navigationService';
import { piecesOfScreens } from '@/design/shared/onFirstUse';

/** The menu's code. It is loaded separately, so that the inbox itself can start without it. */
const loadMenu = () => import('./quickActions');
// Load it in advance: otherwise a press on the menu button does nothing while there is no connection.
piecesOfScreens.push(loadMenu);

export async function openConversationMenu(conversationId: string) {
  const isOnSameScreen = watchCurrentScreen();
  const { getHorizontalQuickActions, getVerticalQuickActions } = await loadPatiently(loadMenu);
  // The user has opened another screen meanwhile. The menu would cover it.
  if (!isOnSameScreen()) return;
  const horizontal = getHorizontalQuickActions(conversationId);
  const vertical = getVerticalQuickActions(conversationId);
  if (vertical.length > 0) openBottomSheet('QuickActions', { horizontal, vertical });
}
