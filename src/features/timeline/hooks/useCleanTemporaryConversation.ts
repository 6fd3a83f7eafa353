import { useEffect, useRef } from 'react';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { store } from '@/core/store/store';
import { optimisticDeleteConversation } from '@/features/inbox/state/inbox';
import { ChatListRefs } from '../state/ChatListRefs';
import { clearChat } from '../state/chat';
import { useChatRoute } from './useChatRoute';

function discard(conversationId: string) {
  store.dispatch(clearChat(conversationId));
  store.dispatch(optimisticDeleteConversation(conversationId));
  ChatListRefs.remove(conversationId);
}

/**
 * Throws away a conversation that was begun on this phone when its screen is left. With its first message the platform
 * has made another one of it, which the screen shows from then on and which stays.
 */
export function useCleanTemporaryConversation() {
  const { conversationId, isFromCreateConversation = false } = useChatRoute().params;
  const begun = useRef(new Set<string>());
  useEffect(() => {
    if (isFromCreateConversation && conversationId) begun.current.add(conversationId);
  }, [conversationId, isFromCreateConversation]);

  useReactNavigationBeforeRemoveListener(() => {
    const ids = [...begun.current];
    // Once the screen is gone, or it would show for a moment what is left of the conversation.
    setTimeout(() => ids.forEach(discard));
  });
  return { id: conversationId };
}
