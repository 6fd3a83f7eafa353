import type { Options } from 'pusher-js';
import { useAuth } from '@/core/session/AuthProvider';
import { settings } from '@/platform/settings';
import { authorizeChannel } from './authorizeChannel';

/** A server that has fallen silent is noticed after both times together. */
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
  // The other ways of the client fetch code from its vendor.
  enabledTransports: ['ws'],
  channelAuthorization: { customHandler: authorizeChannel },
};

/** The channel on which a person hears of one workspace. `globalId`: their id there. */
const getChannelName = (globalId?: string) => (globalId ? `private-user-${globalId}` : undefined);

const getPresenceChannelName = (workspaceGlobalId?: string) =>
  workspaceGlobalId ? `presence-lobby-${workspaceGlobalId}` : undefined;

/** Nobody signed in: no configuration. */
export function usePusherConfig() {
  const { isAuthenticated } = useAuth();
  return { config: isAuthenticated ? config : undefined, getChannelName, getPresenceChannelName };
}
