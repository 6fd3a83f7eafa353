/*
 * In the browser, the package's default export serves as the client unchanged.
 */
import Pusher from 'pusher-js';

export const LiveClient = Pusher;
