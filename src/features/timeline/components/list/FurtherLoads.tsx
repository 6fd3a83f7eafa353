import { useAppSelector } from '@/core/store/store';
import { useContactAttributes } from '@/features/contacts/hooks/contactLoaders';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { useConversationDetails } from '../../hooks/useConversationDetails';
import { useMessageChannel } from '../../hooks/useMessageChannel';

/**
 * Loads data of a conversation that its screen rarely shows at first. A component of its own that draws nothing: it
 * renders with each step of the loads, the screen need not.
 */
export function FurtherLoads({ conversationId }: { conversationId: string }) {
  const conversation = useAppSelector((state) => getInboxConversationById(state, conversationId));
  useConversationDetails(conversationId);
  useMessageChannel(conversation?.messageChannelConfiguration?.id, conversationId);
  useContactAttributes();
  return null;
}
