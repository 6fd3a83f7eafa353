import type { Channel } from 'pusher-js';
import { useEffect, useEffectEvent, useRef } from 'react';
import { sleep } from '@/core/helpers/sleep';
import { useAppState } from '@/core/helpers/useAppState';
import { useEvent } from './useEvent';
import { usePusher } from './usePusher';

/** In ms. */
const DROP_AFTER = 500;
/** In ms. */
const RETRY_AUTHORIZATION_AFTER = 5000;

type SubscriptionError = { type?: string };

/**
 * The client reconnects by itself after an interruption. In two cases it does not, and has to be replaced by a new one:
 * when it has disconnected for good, and when it is refused access to the user's own channel.
 */
export function useLostConnections(channel?: Channel) {
  const { client, dropClient } = usePusher();
  const isDropping = useRef(false);

  async function dropAfter(wait: number) {
    if (isDropping.current) return;
    isDropping.current = true;
    await sleep(wait);
    isDropping.current = false;
    // After an interruption the client may have joined the channel again, or be about to.
    if (!channel?.subscribed && !channel?.subscriptionPending) dropClient();
  }

  const check = () => {
    const state = client?.connection.state;
    if (state === 'failed' || state === 'disconnected') void dropAfter(DROP_AFTER);
  };
  useAppState({ onApplicationWillEnterForeground: check });

  // Do not listen to the state: a platform that refuses every client would then be asked twice a second.
  const state = client?.connection.state;
  const checkAgain = useEffectEvent(check);
  // biome-ignore lint/correctness/useExhaustiveDependencies: checks again if a render finds another state
  useEffect(() => checkAgain(), [state]);

  useEvent<SubscriptionError>(channel, 'pusher:subscription_error', ({ type }) => {
    if (type === 'AuthError') void dropAfter(RETRY_AUTHORIZATION_AFTER);
  });
}
