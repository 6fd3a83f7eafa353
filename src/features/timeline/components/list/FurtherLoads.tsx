import { useAppSelector } from '@/core/store/store';
import { useAttributeDetails, useContactAttributes } from '@/features/contacts/hooks/contactLoaders';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { usePendingWorkflowRuns } from '@/features/workflows/hooks/usePendingWorkflowRuns';
import { useConversationAttachments } from '../../hooks/useConversationAttachments';
import { useConversationDetails } from '../../hooks/useConversationDetails';
import { useMessageChannel } from '../../hooks/useMessageChannel';

/**
 * Loads the data of a conversation that its screen can at first do without. Not a hook of the screen, which would then
 * render again at each step of these loads.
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
