import type { Channel } from 'pusher-js';
import { useEffect, useState } from 'react';
import { holdChannel } from './holdChannel';
import { usePusher } from './usePusher';

/** Joins the channel as long as the caller is there, on whatever client is the current one. */
export function useChannel(channelName?: string): Channel | undefined {
  const { client } = usePusher();
  const [channel, setChannel] = useState<Channel>();

  useEffect(() => {
    if (!client || !channelName) return;
    const [joined, release] = holdChannel(client, channelName);
    setChannel(joined);
    return release;
  }, [client, channelName]);

  return channel;
}
