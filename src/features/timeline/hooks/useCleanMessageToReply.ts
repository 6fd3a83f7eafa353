import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { store } from '@/core/store/store';
import { composerClosed } from '@/features/composer/state/composers';
import { useChatRoute } from './useChatRoute';

/** Closes the composer with the screen of the conversation. It then forgets the message being answered, but no text. */
export function useCleanMessageToReply() {
  const { conversationId } = useChatRoute().params;
  useReactNavigationBeforeRemoveListener(() => {
    if (conversationId) store.dispatch(composerClosed(conversationId));
  });
}
