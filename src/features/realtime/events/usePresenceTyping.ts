import type { Channel } from 'pusher-js';
import { useAppDispatch } from '@/core/store/store';
import { useEvent } from '../connection/useEvent';
import { typingEventTypes } from '../hooks/useTrigger';
import { setUsers, type TypingEvent } from '../state/typing';

/** Colleagues who are writing. */
export function usePresenceTyping({ channel }: { channel?: Channel }) {
  const dispatch = useAppDispatch();
  useEvent<TypingEvent>(channel, typingEventTypes.typing, (event) => {
    // By a clock that is ahead, somebody would go on writing long after they have stopped.
    const isPast = Date.parse(event.sentAt) <= Date.now();
    dispatch(setUsers([isPast ? event : { ...event, sentAt: new Date().toISOString() }]));
  });
}
