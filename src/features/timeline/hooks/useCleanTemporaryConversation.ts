import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { leaveRoute } from '@/core/navigation/navigationService';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { store, useAppSelector } from '@/core/store/store';
import { provideNewConversation } from '@/features/composer/actions/newConversation';
import { isNewPlace } from '@/features/composer/state/composers';
import { optimisticDeleteConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getChatParams } from '../actions/chatRoute';
import { ChatListRefs } from '../state/ChatListRefs';
import { clearChat } from '../state/chat';
import { useChatRoute } from './useChatRoute';

function discard(conversationId: string) {
  // Somebody can write to the same customer from two screens.
  if (getChatParams(conversationId)) return;
  store.dispatch(clearChat(conversationId));
  store.dispatch(optimisticDeleteConversation(conversationId));
  ChatListRefs.remove(conversationId);
}

/**
 * Throws away a conversation that was begun on this phone when its screen is left. With its first message the platform
 * has made another one of it, which the screen shows from then on and which stays.
 */
export function useCleanTemporaryConversation() {
  const { conversationId = '' } = useChatRoute().params;
  const begun = useRef(new Set<string>());
  useEffect(() => {
    if (isNewPlace(conversationId)) begun.current.add(conversationId);
  }, [conversationId]);

  const isLeft = useRef(false);
  useReactNavigationBeforeRemoveListener(() => {
    isLeft.current = true;
    const ids = [...begun.current];
    // Once the screen is gone, or it would show for a moment what is left of the conversation.
    setTimeout(() => ids.forEach(discard));
  });

  // After a reload nothing is left of it but its address, and what is kept of the composer.
  const { key } = useRoute();
  const isKnown = useAppSelector((state) => getInboxConversationById(state, conversationId) !== undefined);
  const isLost = isNewPlace(conversationId) && !isKnown;
  useLayoutEffect(() => {
    if (isLost && !isLeft.current && !provideNewConversation(conversationId)) leaveRoute(key);
  }, [conversationId, isLost, key]);
  return { id: conversationId, isLost };
}
