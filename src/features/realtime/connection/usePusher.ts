import type Pusher from 'pusher-js';
import { createContext, use } from 'react';
import { Logger } from '@/core/helpers/Logger';

type PusherContextValue = {
  client?: Pusher;
  /** Gives up the present client. Then a new one is created. */
  dropClient: () => void;
};

const NOT_IN_CONTEXT_WARNING = 'There is no live connection around the caller.';

export const PusherContext = createContext<PusherContextValue>({
  dropClient: () => Logger.warn('PUSHER', NOT_IN_CONTEXT_WARNING),
});

export const usePusher = () => use(PusherContext);
