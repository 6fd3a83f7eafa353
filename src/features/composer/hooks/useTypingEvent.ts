import { useState } from 'react';
import { throttle } from '@/core/helpers/throttle';
import { type Trigger, typingEventTypes, useTrigger } from '@/core/helpers/useTrigger';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import type { TypingEvent } from '@/core/store/typing/typing';
import { getContent } from '../state/selectors';

/** In ms. Colleagues are told at most this often. */
export const TYPING_INTERVAL = 2000;

/**
 * Returns a function that tells colleagues that the user is typing in a conversation, team chat or thread. Call it after
 * each change that the user makes to the text, with the id of its composer.
 */
export function useTypingEvent(conversationId: string | undefined, type: TypingEvent['type']) {
  const { trigger } = useTrigger();
  const { id: userId } = useAppSelector(getSignedInUserIds);
  const [announce] = useState(() =>
    throttle((send: Trigger, event: TypingEvent, composerId: string) => {
      // The text may have been sent meanwhile. Colleagues would see "is typing" below it for some seconds.
      if (getContent(store.getState(), composerId).text) send(typingEventTypes.typing, event);
    }, TYPING_INTERVAL),
  );
  return (composerId: string) => {
    if (!userId || !conversationId) return;
    announce(trigger, { conversationId, userId, sentAt: new Date().toISOString(), type }, composerId);
  };
}
