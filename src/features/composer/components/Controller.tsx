import { useAppSelector } from '@/core/store/store';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import { useCanSendMessage } from '@/features/timeline/hooks/useCanSendMessage';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { ConversationActionSheet } from './ConversationActionSheet';
import { WhatsAppActionSheet } from './WhatsAppActionSheet';

/** The composer under a conversation; none where the customer can no longer be answered. */
export function Controller() {
  const { conversationId = '' } = useChatRoute().params;
  const { type } = useAppSelector((state) => getInboxConversationType(state, conversationId));
  const canSend = useCanSendMessage(conversationId);
  if (!conversationId) return null;
  if (canSend) return <ConversationActionSheet conversationId={conversationId} />;
  return type === 'WHATS_APP' ? <WhatsAppActionSheet conversationId={conversationId} /> : null;
}
