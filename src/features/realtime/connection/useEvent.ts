import type { Channel } from 'pusher-js';
import { useEffect, useEffectEvent } from 'react';
import { Logger } from '@/core/helpers/Logger';

type Handler<Payload> = (payload: Payload) => unknown;

/** Catches errors of a handler: the client would otherwise skip the handlers after it. */
export const toListener =
  <Payload>(eventName: string, handle: Handler<Payload>) =>
  async (payload?: Payload) => {
    try {
      if (payload) await handle(payload);
    } catch (error) {
      Logger.error('PUSHER', `${eventName} was not applied`, error);
    }
  };

/** Listens to one event of a channel. Events without data are ignored. */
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
