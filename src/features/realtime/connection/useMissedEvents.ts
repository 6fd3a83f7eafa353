import type { Channel } from 'pusher-js';
import { forgetAnswers } from '@/core/api/responseCache';
import { announceReturn } from '@/core/helpers/useReturn';
import { useEvent } from './useEvent';

/**
 * Events from before a subscription are lost. So everything on screen is loaded again after each subscription,
 * including the first one, since the first screen has loaded its data earlier.
 */
export function useMissedEvents(channel?: Channel) {
  useEvent(channel, 'pusher:subscription_succeeded', () => {
    forgetAnswers();
    announceReturn();
  });
}
