import { useState } from 'react';
import { throttle } from '@/core/helpers/throttle';
import { type Trigger, typingEventTypes, useTrigger } from '@/core/helpers/useTrigger';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import type { TypingEvent } from '@/core/store/typing/typing';
import { useIsOpen } from '@/design/shared/useIsOpen';
import { getContent } from '../state/selectors';

/** In ms. Colleagues are told at most this often. */
export const TYPING_INTERVAL = 2000;

const hasText = (composerId: string) => getContent(store.getState(), composerId).text !== '';

/**
 * Returns a function that tells colleagues that the user is typing in a conversation, team chat or thread. Call it
 * after each change that the user makes to the text, with the id of its composer.
 */
export function useTypingEvent(conversationId: string | undefined, type: TypingEvent['type']) {
  const { trigger } = useTrigger();
  const { id: userId } = useAppSelector(getSignedInUserIds);
  const isOpen = useIsOpen();
  const [announce] = useState(() =>
    throttle((send: Trigger, event: TypingEvent, composerId: string) => {
      // Meanwhile the text may have been sent, or the screen left. Colleagues would still see "is typing" for seconds.
      if (isOpen() && hasText(composerId)) send(typingEventTypes.typing, event);
    }, TYPING_INTERVAL),
  );
  return (composerId: string) => {
    if (!userId || !conversationId || !hasText(composerId)) return;
    announce(trigger, { conversationId, userId, sentAt: new Date().toISOString(), type }, composerId);
  };
}
