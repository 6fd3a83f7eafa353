import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { throttle } from '@/core/helpers/throttle';
import { typingEventTypes, useTrigger } from '@/core/helpers/useTrigger';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import type { TypingEvent } from '@/core/store/typing/typing';

/** In ms. Colleagues are told at most this often. */
export const TYPING_INTERVAL = 2000;

/** Tells colleagues that the user is typing in the conversation, team chat or thread. */
export function useTypingEvent(id: string | undefined, text: string) {
  const { trigger } = useTrigger();
  const isFocused = useIsFocused();
  const { globalId: userId } = useAppSelector(getSignedInUserIds);
  const [announce] = useState(() => throttle((send: () => void) => send(), TYPING_INTERVAL));

  useEffect(() => {
    if (!isFocused || !userId || !id || !text) return;
    let isCurrent = true;
    announce(() => {
      const event: TypingEvent = { conversationId: id, userId, sentAt: new Date().toISOString(), type: 'CHAT' };
      if (isCurrent) trigger(typingEventTypes.typing, event);
    });
    return () => {
      isCurrent = false;
    };
  }, [announce, id, isFocused, text, trigger, userId]);
}
