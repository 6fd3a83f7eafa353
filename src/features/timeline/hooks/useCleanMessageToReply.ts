import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { useAppDispatch } from '@/core/store/store';
import { composerClosed } from '@/features/composer/state/composers';
import { useChatRoute } from './useChatRoute';

/** Forgets the message being answered when the screen of the conversation closes. */
export function useCleanMessageToReply() {
  const dispatch = useAppDispatch();
  const { conversationId } = useChatRoute().params;
  useReactNavigationBeforeRemoveListener(() => {
    if (conversationId) dispatch(composerClosed(conversationId));
  });
}
