import type Pusher from 'pusher-js';
import type { Channel } from 'pusher-js';
import { Logger } from '@/core/helpers/Logger';

const holders = new WeakMap<Pusher, Map<string, number>>();

/**
 * Subscribes to a channel, or shares the subscription: two hooks need the user's channel of the active workspace. The
 * last `release` unsubscribes, a moment later, so that an effect that runs again keeps the subscription.
 */
export function holdChannel(client: Pusher, name: string): [channel: Channel, release: () => void] {
  const counts = holders.get(client) ?? new Map<string, number>();
  holders.set(client, counts);
  const add = (change: number) => counts.set(name, (counts.get(name) ?? 0) + change);

  Logger.info('PUSHER', 'Subscribing to pusher channel', name);
  add(1);
  const release = () => {
    add(-1);
    queueMicrotask(() => {
      if (counts.get(name) !== 0) return;
      counts.delete(name);
      Logger.info('PUSHER', 'Unsubscribing from pusher channel', name);
      client.unsubscribe(name);
    });
  };
  return [client.subscribe(name), release];
}
