/*
 * Lets tests hear the sandbox's live events through a real Pusher client. `connectClient` signs a
 * user in and records what arrives, and `join` then subscribes that client to a channel. The
 * sandbox must already run, because its port is read on connecting.
 */
import Pusher, { type Channel } from 'pusher-js';
import { sandbox } from './sandbox';

const clients: Pusher[] = [];

// They would otherwise try to connect forever.
afterAll(() => {
  for (const client of clients) client.disconnect();
});

/** Opens a live connection like the app's and collects its events. */
export async function connectClient(email?: string) {
  const { id_token } = await sandbox.control.signIn({ email });
  const client = new Pusher('any-key', {
    cluster: 'eu',
    wsHost: '127.0.0.1',
    wsPort: Number(new URL(sandbox.origin).port),
    forceTLS: false,
    enabledTransports: ['ws'],
    channelAuthorization: {
      transport: 'ajax',
      endpoint: `${sandbox.origin}/v5/pusher`,
      headersProvider: () => ({ authorization: `Bearer ${id_token}` }),
    },
  });
  clients.push(client);
  const heard: { event: string; data: unknown }[] = [];
  // The returned array keeps growing, so tests can look at it again later.
  client.bind_global((event: string, data: unknown) => heard.push({ event, data }));
  return { client, heard };
}

export const join = (client: Pusher, name: string) =>
  new Promise<Channel>((resolve, reject) => {
    // Resolves only once the server has confirmed the subscription.
    const channel = client.subscribe(name);
    channel.bind('pusher:subscription_succeeded', () => resolve(channel));
    channel.bind('pusher:subscription_error', reject);
  });
