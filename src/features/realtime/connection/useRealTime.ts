import { useApiClient } from '@/core/api/query/ApiClientContext';
import { useUserWorkspacesList } from '@/core/session/workspaceQueries';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import type { UserWorkspace } from '@/model/people';
import { useTeamchatRealtime } from '../events/teamchat/useTeamchatRealtime';
import { useContacts } from '../events/useContacts';
import { useConversations } from '../events/useConversations';
import { useMessage } from '../events/useMessage';
import { useNotes } from '../events/useNotes';
import { usePresenceTyping } from '../events/usePresenceTyping';
import { useSnooze } from '../events/useSnooze';
import { useUnread } from '../events/useUnread';
import { useWorkflows } from '../events/useWorkflows';
import { useChannel } from './useChannel';
import { useLostConnections } from './useLostConnections';
import { useMissedEvents } from './useMissedEvents';
import { useMultiWorkspaceChannel } from './useMultiWorkspaceChannel';
import { usePresenceMembers } from './usePresenceMembers';
import { usePusherConfig } from './usePusherConfig';

const NONE: readonly UserWorkspace[] = [];

/** Starts all listeners for live events. Returns the function that sends an event to other members who are online. */
export function useRealTime() {
  const { getChannelName } = usePusherConfig();
  const { globalId } = useAppSelector(getSignedInUserIds);
  const userChannel = useChannel(getChannelName(globalId));

  const { data: workspaces = NONE } = useUserWorkspacesList(useApiClient());
  const multiWorkspaceChannelMap = useMultiWorkspaceChannel(workspaces);

  useLostConnections(userChannel);
  useMissedEvents(userChannel);

  const { channel: presenceChannel } = usePresenceMembers();
  usePresenceTyping({ channel: presenceChannel });

  useUnread({ multiWorkspaceChannelMap, options: { enabledForWorkspaces: workspaces } });
  useTeamchatRealtime({ channel: userChannel });
  useNotes({ channel: userChannel });
  useConversations({ channel: userChannel });
  useMessage({ channel: userChannel });
  useSnooze({ channel: userChannel });
  useWorkflows({ channel: userChannel });
  useContacts({ channel: userChannel });

  return (eventName: string, payload: object) => {
    if (presenceChannel?.subscribed) presenceChannel.trigger(eventName, payload);
  };
}
