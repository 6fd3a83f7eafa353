import { openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getVerticalQuickActionsForTimelineMessage } from './getVerticalQuickActionsForTimelineMessage';

/** Whether members can react to messages. Only this type of channel has that. */
function canReact(conversationId: string) {
  const { type, messageChannelConfiguration: channel } =
    getInboxConversationById(store.getState(), conversationId) ?? {};
  return type === 'WHATS_APP' && channel?.channelConfigurationType === 'WHATS_APP_CLOUD_DIRECT';
}

/** Opens the menu of a message, with a row of reactions if members can react. */
export function openMessageQuickActionsWithReactions(conversationId?: string, messageId?: string) {
  if (!conversationId || !messageId) return;
  const actions = getVerticalQuickActionsForTimelineMessage(conversationId, messageId);
  // Nothing can be done yet to a message that is still being sent, since the platform gives it another id.
  if (actions.length === 0) return;
  if (canReact(conversationId))
    return openBottomSheet('MessageQuickActions', {
      actions,
      quickSelect: { conversationId, messageId, variant: 'inbox' },
    });
  openBottomSheet('QuickActions', { vertical: actions });
}
