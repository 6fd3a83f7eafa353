import type { Options } from 'pusher-js';
import { useAuth } from '@/core/session/AuthProvider';
import { settings } from '@/platform/settings';
import { authorizeChannel } from './authorizeChannel';

/** In ms. A server that no longer answers is noticed after the sum of both times. */
const LIVELINESS = { activityTimeout: 30_000, pongTimeout: 6_000 };

function getHost(): Partial<Options> {
  if (!settings.PUSHER_HOST) return { forceTLS: true };
  const { hostname, port, protocol } = new URL(settings.PUSHER_HOST);
  const forceTLS = protocol === 'https:';
  return { wsHost: hostname, forceTLS, ...(port && { [forceTLS ? 'wssPort' : 'wsPort']: Number(port) }) };
}

const config: Options = {
  cluster: 'eu',
  ...getHost(),
  ...LIVELINESS,
  // Only web sockets: for its other transports the client would load code from its vendor.
  enabledTransports: ['ws'],
  channelAuthorization: { customHandler: authorizeChannel },
};

/** The name of the user's channel of a workspace. `globalId` is the user's id there. */
const getChannelName = (globalId?: string) => (globalId ? `private-user-${globalId}` : undefined);

const getPresenceChannelName = (workspaceGlobalId?: string) =>
  workspaceGlobalId ? `presence-lobby-${workspaceGlobalId}` : undefined;

/** The configuration of the client. `undefined` while nobody is signed in. */
export function usePusherConfig() {
  const { isAuthenticated } = useAuth();
  return { config: isAuthenticated ? config : undefined, getChannelName, getPresenceChannelName };
}
