import type { Channel } from 'pusher-js';
import { forgetAnswers } from '@/core/api/responseCache';
import { announceReturn } from '@/core/helpers/useReturn';
import { useEvent } from './useEvent';

/**
 * What happened before a subscription nobody tells: after each one, everything on screen is brought up to date. After the
 * first as well, since the lists were asked for before it.
 */
export function useMissedEvents(channel?: Channel) {
  useEvent(channel, 'pusher:subscription_succeeded', () => {
    forgetAnswers();
    announceReturn();
  });
}
