import type Pusher from 'pusher-js';
import { createContext, use } from 'react';

type PusherContextValue = {
  client?: Pusher;
  /** Setting none drops the client; a new one takes its place. */
  setClient: (client?: Pusher) => void;
};

export const PusherContext = createContext<PusherContextValue>({ setClient: () => {} });

export const usePusher = () => use(PusherContext);
