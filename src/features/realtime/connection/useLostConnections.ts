import type { Channel } from 'pusher-js';
import { useEffect, useEffectEvent, useRef } from 'react';
import { sleep } from '@/core/helpers/sleep';
import { useAppState } from '@/core/helpers/useAppState';
import { Auth } from '@/core/session/Auth';
import { useEvent } from './useEvent';
import { usePusher } from './usePusher';

const DROP_AFTER = 500;
const RETRY_AUTHORIZATION_AFTER = 5000;

type SubscriptionError = { type?: string };

/**
 * A lost connection comes back by itself. What the client has given up on is dropped instead, and a new client takes its
 * place: one that has ended when the app returns, and one that may not join the person's own channel.
 */
export function useLostConnections(channel?: Channel) {
  const { client, setClient } = usePusher();
  const isDropping = useRef(false);

  async function dropAfter(waiting: Promise<unknown>) {
    if (isDropping.current) return;
    isDropping.current = true;
    await waiting;
    isDropping.current = false;
    setClient(undefined);
  }

  const check = () => {
    const state = client?.connection.state;
    if (state === 'failed' || state === 'disconnected') void dropAfter(sleep(DROP_AFTER));
  };
  useAppState({ onApplicationWillEnterForeground: check });

  // The client does not say that it has ended, but whatever draws the host anew shows it.
  const state = client?.connection.state;
  const checkAgain = useEffectEvent(check);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another state is the reason to look
  useEffect(() => checkAgain(), [state]);

  useEvent<SubscriptionError>(channel, 'pusher:subscription_error', ({ type }) => {
    if (type !== 'AuthError') return;
    const renewed = sleep(RETRY_AUTHORIZATION_AFTER).then(() => Auth.getCredentials());
    return dropAfter(
      renewed.catch(() => {
        // The new client asks for them once more.
      }),
    );
  });
}
