import type Pusher from 'pusher-js';
import * as kit from 'pusher-js/react-native';

/**
 * The client of the live connection. The package's build for phones exports it
 * as `Pusher`, although its types say otherwise.
 */
export const LiveClient = (kit as unknown as { Pusher: typeof Pusher }).Pusher;
