/*
 * Binds one listener per enabled workspace to that workspace's channel, and removes them all when
 * the channels, the event or the list change.
 */
import { useEffect, useEffectEvent } from 'react';
import type { UserWorkspace } from '@/model/people';
import { toListener } from './useEvent';
import type { MultiWorkspaceChannelMap } from './useMultiWorkspaceChannel';

/**
 * Pass the same array while nothing changes: a new one at each render would bind everything again.
 */
export type BindingOptions = { enabledForWorkspaces: readonly UserWorkspace[] };

/** Listens to one event in several workspaces. The handler also gets the workspace of the event. */
export function useMultiWorkspaceEvent<Payload>(
  channels: MultiWorkspaceChannelMap,
  eventName: string,
  handler: (payload: Payload, workspace: UserWorkspace) => unknown,
  { enabledForWorkspaces }: BindingOptions,
) {
  // Calls the handler of the latest render, so a new function does not cause new bindings.
  const handle = useEffectEvent(handler);
  useEffect(() => {
    const bindings = enabledForWorkspaces.flatMap((workspace) => {
      const channel = channels.get(workspace.userId);
      if (!channel) return [];
      const listener = toListener<Payload>(eventName, (payload) => handle(payload, workspace));
      channel.bind(eventName, listener);
      return [{ channel, listener }];
    });
    return () => {
      // `unbind` needs the very function that was bound, hence the kept pairs.
      for (const { channel, listener } of bindings) channel.unbind(eventName, listener);
    };
  }, [channels, eventName, enabledForWorkspaces]);
}
