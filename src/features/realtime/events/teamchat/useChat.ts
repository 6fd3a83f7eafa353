import type { Channel } from 'pusher-js';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { groups } from '@/features/teamchat/state/groups';
import { search } from '@/features/teamchat/state/search';
import type { TeamchatUser } from '@/model/teamChat';
import { useEvent } from '../../connection/useEvent';
import { logEvent } from '../logEvent';

export const teamchatMembershipEventTypes = {
  joined: 'v2:teamchat.chat.users_joined',
  left: 'v2:teamchat.chat.users_left',
} as const;

/** Who comes into groups and who leaves them. */
export function useChat({ channel, enableLog = true }: { channel?: Channel; enableLog?: boolean }) {
  const dispatch = useAppDispatch();
  const { id: userId } = useAppSelector(getSignedInUserIds);

  useEvent<{ chatId: string; users: TeamchatUser[] }>(channel, teamchatMembershipEventTypes.joined, (event) => {
    logEvent(enableLog, teamchatMembershipEventTypes.joined, event);
    dispatch(groups.actions.addGroupMembers(event));
    dispatch(search.actions.addMembers({ ...event, userId }));
  });
  useEvent<{ chatId: string; userIds: string[] }>(channel, teamchatMembershipEventTypes.left, (event) => {
    logEvent(enableLog, teamchatMembershipEventTypes.left, event);
    dispatch(groups.actions.removeGroupMembers(event));
    dispatch(search.actions.removeMembers({ ...event, userId }));
  });
}
