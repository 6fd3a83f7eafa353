import { typingEventTypes } from '@/core/helpers/useTrigger';
import { useAppDispatch } from '@/core/store/store';
import { setUsers, type TypingEvent } from '@/core/store/typing/typing';
import { useEvent } from '../connection/useEvent';
import type { ListenerProps } from './types';

/** Listens to colleagues who are typing. */
export function usePresenceTyping({ channel }: ListenerProps) {
  const dispatch = useAppDispatch();
  useEvent<TypingEvent>(channel, typingEventTypes.typing, (event) => {
    // The sender's clock can be wrong. With its time the "is typing" mark would blink or stay for too long.
    dispatch(setUsers([{ ...event, sentAt: new Date().toISOString() }]));
  });
}
