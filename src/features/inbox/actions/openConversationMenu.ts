import { loadPatiently } from '@/core/helpers/loadPatiently';
import { openBottomSheet } from '@/core/navigation/navigationService';

/** Opens the menu of a conversation. Its code comes with the first one: the inbox shows before anybody needs it. */
export async function openConversationMenu(conversationId: string) {
  const { getHorizontalQuickActions, getVerticalQuickActions } = await loadPatiently(() => import('./quickActions'));
  const horizontal = getHorizontalQuickActions(conversationId);
  const vertical = getVerticalQuickActions(conversationId);
  if (vertical.length > 0) openBottomSheet('QuickActions', { horizontal, vertical });
}
