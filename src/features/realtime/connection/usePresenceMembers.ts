import type { Members } from 'pusher-js';
import { getWorkspaceGlobalId } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { selectMembers } from '@/core/store/team/selectors';
import { updateMember, updateMembers } from '@/core/store/team/team';
import { useChannel } from './useChannel';
import { useEvent } from './useEvent';
import { usePusherConfig } from './usePusherConfig';

type PresentMember = { id: string };

/** Subscribes to the presence channel of the workspace, which tells who is online. */
export function usePresenceMembers() {
  const { getPresenceChannelName } = usePusherConfig();
  const channel = useChannel(getPresenceChannelName(useAppSelector(getWorkspaceGlobalId)));

  useEvent<Members>(channel, 'pusher:subscription_succeeded', ({ members }) => {
    const present = Object.keys(members).map((id) => ({ id, isOnline: true }));
    // Members who went offline while the connection was lost: there was no event for them.
    const left = selectMembers(store.getState()).filter(({ id, isOnline }) => isOnline && !(id in members));
    store.dispatch(updateMembers([...present, ...left.map(({ id }) => ({ id, isOnline: false }))]));
  });
  useEvent<PresentMember>(channel, 'pusher:member_added', ({ id }) =>
    store.dispatch(updateMember({ id, isOnline: true })),
  );
  useEvent<PresentMember>(channel, 'pusher:member_removed', ({ id }) =>
    store.dispatch(updateMember({ id, isOnline: false })),
  );
  return { channel };
}
