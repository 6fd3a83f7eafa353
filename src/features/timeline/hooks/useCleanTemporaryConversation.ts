import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { leaveRoute } from '@/core/navigation/navigationService';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { store, useAppSelector } from '@/core/store/store';
import { provideNewConversation } from '@/features/composer/actions/newConversation';
import { isNewPlace } from '@/features/composer/state/composer';
import { removeConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getChatParams } from '../actions/chatRoute';
import { clearChat } from '../state/chat';
import { useChatRoute } from './useChatRoute';

function discard(conversationId: string) {
  // Keep it if another open screen shows the same new conversation.
  if (getChatParams(conversationId)) return;
  store.dispatch(clearChat(conversationId));
  store.dispatch(removeConversation(conversationId));
}

/**
 * Removes a new conversation from the store when its screen closes. If a message was sent, the screen shows the real
 * conversation by then, which stays. After a reload of the page the store lacks the new conversation: then it is added
 * again, and the result is true until that has happened.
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
    // Remove it after the screen has closed; otherwise the screen would show an empty conversation for a moment.
    setTimeout(() => ids.forEach(discard));
  });

  const { key } = useRoute();
  const isKnown = useAppSelector((state) => getInboxConversationById(state, conversationId) !== undefined);
  const isLost = isNewPlace(conversationId) && !isKnown;
  useLayoutEffect(() => {
    if (isLost && !isLeft.current && !provideNewConversation(conversationId)) leaveRoute(key);
  }, [conversationId, isLost, key]);
  return isLost;
}
