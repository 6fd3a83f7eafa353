import type { Channel } from 'pusher-js';
import { useEffect, useEffectEvent } from 'react';
import { Logger } from '@/core/helpers/Logger';

type Handler<Payload> = (payload: Payload) => unknown;

/** What goes wrong with one event must not reach the client, or those who listen after this one hear nothing. */
export const toListener =
  <Payload>(eventName: string, handle: Handler<Payload>) =>
  async (payload?: Payload) => {
    try {
      if (payload) await handle(payload);
    } catch (error) {
      Logger.error('PUSHER', `${eventName} was not applied`, error);
    }
  };

/** Listens to one event of a channel. An event without content is none. */
export function useEvent<Payload>(channel: Channel | undefined, eventName: string, handler: Handler<Payload>) {
  const handle = useEffectEvent(handler);
  useEffect(() => {
    const listener = toListener<Payload>(eventName, (payload) => handle(payload));
    channel?.bind(eventName, listener);
    return () => {
      channel?.unbind(eventName, listener);
    };
  }, [channel, eventName]);
}
