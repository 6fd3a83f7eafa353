import { useEffect, useEffectEvent } from 'react';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { store, useAppSelector } from '@/core/store/store';
import { composerClosed, write } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';
import { getChatMessage } from '../state/selectors';
import { useChatRoute } from './useChatRoute';

/**
 * Closes the composer with the screen of the conversation. It then forgets the message being answered, but no text. It
 * also forgets that message when it disappears from the timeline, because an answer to a deleted message is refused. One
 * that has not been loaded here stays: the user has chosen to answer it on another device.
 */
export function useCleanMessageToReply() {
  const { conversationId = '' } = useChatRoute().params;
  const isAnsweredShown = useAppSelector(
    (state) => getChatMessage(state, conversationId, getContent(state, conversationId).replyTo) !== undefined,
  );
  const forget = useEffectEvent(() => void store.dispatch(write({ id: conversationId, replyTo: '' })));
  useEffect(() => (isAnsweredShown ? () => forget() : undefined), [isAnsweredShown]);

  useReactNavigationBeforeRemoveListener(() => {
    if (conversationId) store.dispatch(composerClosed(conversationId));
  });
}
