import type { Channel } from 'pusher-js';
import { useEffect, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { holdChannel } from './holdChannel';
import { usePusher } from './usePusher';

export const NO_CHANNEL_NAME_WARNING = 'No channel name passed to useChannel. No channel has been subscribed to.';

/** Joins the channel as long as the caller is there, on whatever client is the current one. */
export function useChannel(channelName?: string): Channel | undefined {
  const { client } = usePusher();
  const [channel, setChannel] = useState<Channel>();

  useEffect(() => {
    if (!channelName) Logger.warn('PUSHER', NO_CHANNEL_NAME_WARNING);
    if (!client || !channelName) return;
    const [joined, release] = holdChannel(client, channelName);
    setChannel(joined);
    return release;
  }, [client, channelName]);

  return channel;
}
