import type { ChannelAuthorizationHandler } from 'pusher-js';
import { requireCredentials } from '@/core/api/credentialFamilies';
import { getHeaders } from '@/core/api/headers';
import { sleep } from '@/core/helpers/sleep';
import type { Credentials } from '@/platform/identityTokens';
import { settings } from '@/platform/settings';
import { withLimit } from '@/platform/withLimit';

/** In ms. After a failure the app connects again, but a request without an end would leave it without live events. */
const LIMIT = 30_000;
/** In ms. */
const RETRY_AFTER = 3000;

/**
 * In ms. A connection that follows sooner after the last one that could join its channels at once has to last for
 * `PROBATION` before it may join them.
 */
const CALM = 15_000;
const PROBATION = 2000;

let latestSocket = '';
let joinedAt = Number.NEGATIVE_INFINITY;
let probation = Promise.resolve();

/**
 * Some companies' proxies close every live connection at once, and the client connects again each second. Every time all
 * channels would be joined, and everything on screen would be loaded again. Resolves to false if the connection has ended.
 */
async function isLasting(socketId: string) {
  if (latestSocket !== socketId) {
    latestSocket = socketId;
    const now = performance.now();
    const isCalm = now - joinedAt >= CALM;
    if (isCalm) joinedAt = now;
    // Kept, so that channels which the same connection joins later do not wait again.
    probation = isCalm ? Promise.resolve() : sleep(PROBATION);
  }
  await probation;
  return latestSocket === socketId;
}

let renewal: Promise<Credentials> | undefined;

/** Renews the token once for all channels: when it has expired they are all refused at the same time. */
function renew() {
  renewal ??= requireCredentials(true).finally(() => {
    renewal = undefined;
  });
  return renewal;
}

async function ask({ idToken }: Credentials, socketId: string, channelName: string) {
  const request = {
    method: 'POST',
    headers: { ...getHeaders(idToken), 'Content-Type': 'application/x-www-form-urlencoded' },
    body: `socket_id=${encodeURIComponent(socketId)}&channel_name=${encodeURIComponent(channelName)}`,
  };
  const send = () =>
    // The body has to arrive in time too.
    withLimit(LIMIT, async (signal) => {
      const answer = await fetch(`${settings.PUSHER_BASE_URL}/v5/pusher`, { ...request, signal });
      if (answer.status >= 500) throw new Error(`The server answers ${answer.status}`);
      return { status: answer.status, access: answer.ok ? await answer.json() : undefined };
    });
  return send().catch((error) => {
    if (latestSocket !== socketId) throw error;
    // The client itself asks only once for each channel. After a short failure of this request alone, the channel would
    // stay silent for as long as the connection lasts.
    return sleep(RETRY_AFTER).then(send);
  });
}

/**
 * Asks the platform for access to a private channel. It reads the token for each request: a connection lasts longer
 * than a token, and joins its channels again after every interruption.
 */
export const authorizeChannel: ChannelAuthorizationHandler = async ({ socketId, channelName }, callback) => {
  // Answer nothing for a connection that has been replaced: the client has asked again for the next one, and a late error
  // of the last one would replace the working client.
  if (!(await isLasting(socketId))) return;
  const reply: typeof callback = (...answer) => latestSocket === socketId && callback(...answer);
  try {
    let answer = await ask(await requireCredentials(), socketId, channelName);
    if (answer.status === 401) answer = await ask(await renew(), socketId, channelName);
    if (!answer.access) throw new Error(`${channelName} was refused: ${answer.status}`);
    reply(null, answer.access);
  } catch (error) {
    reply(error instanceof Error ? error : new Error(String(error)), null);
  }
};
