import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { useMessageToReplyStore } from '../state/useMessageToReplyStore';
import { useChatRoute } from './useChatRoute';

const { update } = useMessageToReplyStore;

/** What the next answer replies to outlives the sheets over the conversation, but not its screen. */
export function useCleanMessageToReply() {
  const { conversationId } = useChatRoute().params;
  useReactNavigationBeforeRemoveListener(() => {
    if (conversationId) update(conversationId, '');
  });
}
