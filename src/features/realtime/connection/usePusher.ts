import type Pusher from 'pusher-js';
import { createContext, use } from 'react';
import { Logger } from '@/core/helpers/Logger';

type PusherContextValue = {
  client?: Pusher;
  /** Call it without a client to drop the present one. Then a new one is created. */
  setClient: (client?: Pusher) => void;
};

const NOT_IN_CONTEXT_WARNING = 'There is no live connection around the caller.';

export const PusherContext = createContext<PusherContextValue>({
  setClient: () => Logger.warn('PUSHER', NOT_IN_CONTEXT_WARNING),
});

export const usePusher = () => use(PusherContext);
