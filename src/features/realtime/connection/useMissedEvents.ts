import type { Channel } from 'pusher-js';
import { useEffect } from 'react';
import { forgetAnswers } from '@/core/api/responseCache';
import { announceReturn } from '@/core/helpers/useReturn';
import { useEvent } from './useEvent';

function catchUp() {
  forgetAnswers();
  announceReturn();
}

/**
 * Events from before a subscription are lost. So everything on screen is loaded again after each subscription,
 * including the first one, since the first screen has loaded its data earlier.
 */
export function useMissedEvents(channel?: Channel) {
  useEvent(channel, 'pusher:subscription_succeeded', catchUp);
  // For the unread counts the channel may have been joined before the user was known here. Nobody has handled its other
  // events until now, and no subscription follows.
  useEffect(() => {
    if (channel?.subscribed) catchUp();
  }, [channel]);
}
