import type { Channel } from 'pusher-js';
import { useEffect, useState } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { holdChannel } from './holdChannel';
import { usePusher } from './usePusher';

const NO_CHANNEL_NAME_WARNING = 'No channel name passed to useChannel. No channel has been subscribed to.';

/** Subscribes to a channel while the component is mounted. Subscribes again when there is a new client. */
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
