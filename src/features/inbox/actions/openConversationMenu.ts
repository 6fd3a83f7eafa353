import { loadPatiently } from '@/core/helpers/loadPatiently';
import { openBottomSheet, watchCurrentScreen } from '@/core/navigation/navigationService';

/** Loads the menu's code when a menu first opens, so that the inbox itself can start without it. */
export async function openConversationMenu(conversationId: string) {
  const isOnSameScreen = watchCurrentScreen();
  const { getHorizontalQuickActions, getVerticalQuickActions } = await loadPatiently(() => import('./quickActions'));
  // The user has opened another screen meanwhile. The menu would cover it.
  if (!isOnSameScreen()) return;
  const horizontal = getHorizontalQuickActions(conversationId);
  const vertical = getVerticalQuickActions(conversationId);
  if (vertical.length > 0) openBottomSheet('QuickActions', { horizontal, vertical });
}
