import type Pusher from 'pusher-js';
import type { Channel } from 'pusher-js';
import { Logger } from '@/core/helpers/Logger';

const holders = new WeakMap<Pusher, Map<string, number>>();

/**
 * Joins a channel, or shares it with whoever has joined it: the person's channel of the active workspace is wanted twice.
 * It is left when the last one has let go, and not while somebody only lets go to take hold again.
 */
export function holdChannel(client: Pusher, name: string): [channel: Channel, release: () => void] {
  const counts = holders.get(client) ?? new Map<string, number>();
  holders.set(client, counts);
  const add = (change: number) => counts.set(name, (counts.get(name) ?? 0) + change);

  Logger.info('PUSHER', 'Subscribing to pusher channel ', name);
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
