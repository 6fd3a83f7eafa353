import { useEffect, useEffectEvent } from 'react';
import { useReactNavigationBeforeRemoveListener } from '@/core/navigation/useReactNavigationBeforeRemoveListener';
import { store, useAppSelector } from '@/core/store/store';
import { composerClosed, write } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';
import { getIsTimelineLoaded, getToldEntry } from '../state/selectors';
import { useChatRoute } from './useChatRoute';

/**
 * Closes the composer with the screen of the conversation. It then forgets the message being answered, but no text. It
 * also forgets that message when it was deleted, because the platform would refuse the answer.
 */
export function useCleanMessageToReply() {
  const { conversationId = '' } = useChatRoute().params;
  // Not whether the timeline shows it: after much news it starts anew, without the older messages.
  const isAnsweredKnown = useAppSelector(
    (state) => getToldEntry(state, conversationId, getContent(state, conversationId).replyTo) !== undefined,
  );
  const forgetDeleted = useEffectEvent(() => {
    // A jump to another place in the timeline removes the message too. It is still answered.
    if (getIsTimelineLoaded(store.getState(), conversationId))
      store.dispatch(write({ id: conversationId, replyTo: '' }));
  });
  useEffect(() => (isAnsweredKnown ? () => forgetDeleted() : undefined), [isAnsweredKnown]);

  useReactNavigationBeforeRemoveListener(() => {
    if (conversationId) store.dispatch(composerClosed(conversationId));
  });
}
