import { useAppSelector } from '@/core/store/store';
import { useAttributeDetails, useContactAttributes } from '@/features/contacts/hooks/contactLoaders';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { usePendingWorkflowRuns } from '@/features/workflows/hooks/usePendingWorkflowRuns';
import { useConversationAttachments } from '../../hooks/useConversationAttachments';
import { useConversationDetails } from '../../hooks/useConversationDetails';
import { useMessageChannel } from '../../hooks/useMessageChannel';

/**
 * Loads data of a conversation that its screen rarely shows at first. A component of its own that draws nothing: it
 * renders with each step of the loads, the screen need not.
 */
export function FurtherLoads({ conversationId }: { conversationId: string }) {
  const { contact, messageChannelConfiguration, temporary } =
    useAppSelector((state) => getInboxConversationById(state, conversationId)) ?? {};
  useConversationAttachments(temporary ? undefined : conversationId);
  // Includes the phone number, on which the button to call depends.
  useAttributeDetails(contact?.id);
  usePendingWorkflowRuns(contact?.id);
  useConversationDetails(conversationId);
  useMessageChannel(messageChannelConfiguration?.id, conversationId);
  useContactAttributes();
  return null;
}
