import type Pusher from 'pusher-js';
import { createContext, use } from 'react';
import { Logger } from '@/core/helpers/Logger';

type PusherContextValue = {
  client?: Pusher;
  /** Setting none drops the client; a new one takes its place. */
  setClient: (client?: Pusher) => void;
};

export const NOT_IN_CONTEXT_WARNING = 'There is no live connection around the caller.';

export const PusherContext = createContext<PusherContextValue>({
  setClient: () => Logger.warn('PUSHER', NOT_IN_CONTEXT_WARNING),
});

export const usePusher = () => use(PusherContext);
