import { typingEventTypes } from '@/core/helpers/useTrigger';
import { useAppDispatch } from '@/core/store/store';
import { setUsers, type TypingEvent } from '@/core/store/typing/typing';
import { useEvent } from '../connection/useEvent';
import type { ListenerProps } from './types';

/** Listens to colleagues who are typing. */
export function usePresenceTyping({ channel }: ListenerProps) {
  const dispatch = useAppDispatch();
  useEvent<TypingEvent>(channel, typingEventTypes.typing, (event) => {
    // If the sender's clock is ahead, the "is typing" mark would stay for too long.
    const isPast = Date.parse(event.sentAt) <= Date.now();
    dispatch(setUsers([isPast ? event : { ...event, sentAt: new Date().toISOString() }]));
  });
}
