import { useAppSelector } from '@/core/store/store';
import { getInboxConversationContact } from '@/features/inbox/state/selectors';
import { usePendingWorkflowRuns } from '@/features/workflows/hooks/usePendingWorkflowRuns';
import { ConversationStatusBanner } from './ConversationStatusBanner';
import { useBanner } from './useBanner';

/** The banner of a conversation. It reads the store itself, so that the list need not render when the banner changes. */
export function NewestEndBanner({ conversationId }: { conversationId: string }) {
  usePendingWorkflowRuns(useAppSelector((state) => getInboxConversationContact(state, conversationId))?.id);
  const { isVisible, ...banner } = useBanner(conversationId);
  return isVisible ? <ConversationStatusBanner {...banner} /> : null;
}
