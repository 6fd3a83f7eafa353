import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { useAppDispatch } from '@/core/store/store';
import { closed } from '@/features/composer/state/composers';
import { useChatRoute } from './useChatRoute';

/** What the next answer replies to outlives the sheets over the conversation, but not its screen. */
export function useCleanMessageToReply() {
  const dispatch = useAppDispatch();
  const { conversationId } = useChatRoute().params;
  useReactNavigationBeforeRemoveListener(() => {
    if (conversationId) dispatch(closed(conversationId));
  });
}
