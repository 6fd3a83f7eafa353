import type { Channel } from 'pusher-js';
import { useEffect, useState } from 'react';
import type { UserWorkspace } from '@/model/people';
import { holdChannel } from './holdChannel';
import { usePusher } from './usePusher';
import { usePusherConfig } from './usePusherConfig';

/** The user's channel of each workspace. The key is the user's id in that workspace. */
export type MultiWorkspaceChannelMap = ReadonlyMap<string, Channel>;

const NO_CHANNELS: MultiWorkspaceChannelMap = new Map();

/** Subscribes to the user's channels of all workspaces, since the app shows the unread counts of all of them. */
export function useMultiWorkspaceChannel(workspaces: readonly UserWorkspace[]): MultiWorkspaceChannelMap {
  const { client } = usePusher();
  const { getChannelName } = usePusherConfig();
  const [channels, setChannels] = useState(NO_CHANNELS);

  useEffect(() => {
    if (!client) return;
    const held = workspaces.flatMap(({ userId }) => {
      const name = getChannelName(userId);
      if (!name) return [];
      const [channel, release] = holdChannel(client, name);
      return [{ userId, channel, release }];
    });
    setChannels(new Map(held.map(({ userId, channel }) => [userId, channel])));
    return () => {
      for (const { release } of held) release();
      setChannels(NO_CHANNELS);
    };
  }, [client, workspaces, getChannelName]);

  return channels;
}
