import { loadPatiently } from '@/core/helpers/loadPatiently';
import { navigationRef, openBottomSheet } from '@/core/navigation/navigationService';

/** Loads the menu's code when a menu first opens, so that the inbox itself can start without it. */
export async function openConversationMenu(conversationId: string) {
  const getKey = () => navigationRef.getCurrentRoute()?.key;
  const origin = getKey();
  const { getHorizontalQuickActions, getVerticalQuickActions } = await loadPatiently(() => import('./quickActions'));
  // The user has opened another screen meanwhile. The menu would cover it.
  if (getKey() !== origin) return;
  const horizontal = getHorizontalQuickActions(conversationId);
  const vertical = getVerticalQuickActions(conversationId);
  if (vertical.length > 0) openBottomSheet('QuickActions', { horizontal, vertical });
}
