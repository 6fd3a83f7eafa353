import type { Channel } from 'pusher-js';
import { typingEventTypes } from '@/core/helpers/useTrigger';
import { useAppDispatch } from '@/core/store/store';
import { setUsers, type TypingEvent } from '@/core/store/typing/typing';
import { useEvent } from '../connection/useEvent';

/** Colleagues who are writing. */
export function usePresenceTyping({ channel }: { channel?: Channel }) {
  const dispatch = useAppDispatch();
  useEvent<TypingEvent>(channel, typingEventTypes.typing, (event) => {
    // By a clock that is ahead, somebody would go on writing long after they have stopped.
    const isPast = Date.parse(event.sentAt) <= Date.now();
    dispatch(setUsers([isPast ? event : { ...event, sentAt: new Date().toISOString() }]));
  });
}
