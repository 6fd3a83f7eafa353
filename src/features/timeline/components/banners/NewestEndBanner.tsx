import { useAppSelector } from '@/core/store/store';
import { getInboxConversationContact } from '@/features/inbox/state/selectors';
import { usePendingWorkflowRuns } from '@/features/workflows/hooks/usePendingWorkflowRuns';
import { ConversationStatusBanner } from './ConversationStatusBanner';
import { useBanner } from './useBanner';

/** Asks for the banner of a conversation in place of the list, which is not drawn again for it. */
export function NewestEndBanner({ conversationId }: { conversationId: string }) {
  usePendingWorkflowRuns(useAppSelector((state) => getInboxConversationContact(state, conversationId))?.id);
  const { isVisible, ...banner } = useBanner(conversationId);
  return isVisible ? <ConversationStatusBanner {...banner} /> : null;
}
