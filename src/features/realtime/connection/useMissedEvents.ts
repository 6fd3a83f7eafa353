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
  // The unread counts use the same channel and may have joined it earlier, before the user's profile had loaded. Its
  // other events were lost until now, and no further subscription follows.
  useEffect(() => {
    if (channel?.subscribed) catchUp();
  }, [channel]);
}
