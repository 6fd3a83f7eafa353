import type { ChannelAuthorizationHandler } from 'pusher-js';
import { getHeaders } from '@/core/api/headers';
import { Auth } from '@/core/session/Auth';
import { settings } from '@/platform/settings';

type Credentials = Awaited<ReturnType<typeof Auth.getCredentials>>;

let renewal: Promise<Credentials> | undefined;

/** All channels are refused at once when a token has been taken back: they share the new one. */
function renew() {
  renewal ??= Auth.getCredentials(true).finally(() => {
    renewal = undefined;
  });
  return renewal;
}

async function ask(credentials: Credentials, socketId: string, channelName: string) {
  if (!credentials) throw new Error('Nobody is signed in');
  return fetch(`${settings.PUSHER_BASE_URL}/v5/pusher`, {
    method: 'POST',
    headers: { ...getHeaders(credentials.idToken), 'Content-Type': 'application/x-www-form-urlencoded' },
    body: `socket_id=${encodeURIComponent(socketId)}&channel_name=${encodeURIComponent(channelName)}`,
  });
}

/**
 * Asks the platform for the right to listen. Each time with the token of that moment: a connection outlives many, and
 * its channels are joined anew whenever it was lost.
 */
export const authorizeChannel: ChannelAuthorizationHandler = async ({ socketId, channelName }, callback) => {
  try {
    let answer = await ask(await Auth.getCredentials(), socketId, channelName);
    if (answer.status === 401) answer = await ask(await renew(), socketId, channelName);
    if (!answer.ok) throw new Error(`${channelName} was refused: ${answer.status}`);
    callback(null, await answer.json());
  } catch (error) {
    callback(error instanceof Error ? error : new Error(String(error)), null);
  }
};
