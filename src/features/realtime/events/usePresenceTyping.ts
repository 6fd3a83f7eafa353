import { typingEventTypes } from '@/core/helpers/useTrigger';
import { store } from '@/core/store/store';
import { findTypingMember, setUsers, type TypingEvent } from '@/core/store/typing/typing';
import { useEvent } from '../connection/useEvent';
import type { ListenerProps } from './types';

/** Listens to colleagues who are typing. */
export function usePresenceTyping({ channel }: ListenerProps) {
  useEvent<TypingEvent>(channel, typingEventTypes.typing, (event) => {
    // Some versions of the app name the writer of a message by another id than that of a note. Somebody who changes from
    // one to the other would be shown twice.
    const userId = findTypingMember(store.getState(), event.userId)?.id ?? event.userId;
    // The sender's clock can be wrong. With its time the "is typing" mark would blink or stay for too long.
    store.dispatch(setUsers([{ ...event, userId, sentAt: new Date().toISOString() }]));
  });
}
