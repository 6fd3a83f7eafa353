import { openBottomSheet } from '@/core/navigation/navigationService';
import { getVerticalQuickActionsForTimelineMessage } from './getVerticalQuickActionsForTimelineMessage';

/** Opens the menu of a message. The row of quick reactions joins it when members can react. */
export function openMessageQuickActionsWithReactions(conversationId?: string, messageId?: string) {
  if (!conversationId || !messageId) return;
  const vertical = getVerticalQuickActionsForTimelineMessage(conversationId, messageId);
  if (vertical.length > 0) openBottomSheet('QuickActions', { horizontal: [], vertical });
}
