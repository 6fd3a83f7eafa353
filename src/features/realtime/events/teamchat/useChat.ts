/*
 * Brings membership events of team chat groups from the channel into the store. Each handler logs
 * the event, lets a function of `applyGroups` build the change from it, and gives that to
 * `applyLive`, which applies it at once and clears the cached answers.
 */
import { Logger } from '@/core/helpers/Logger';
import { useEvent } from '../../connection/useEvent';
import { applyLive } from '../../liveQueue';
import type { ListenerProps } from '../types';
import { applyUsersJoined, applyUsersLeft, type UsersJoinedEvent, type UsersLeftEvent } from './applyGroups';

const teamchatMembershipEventTypes = {
  joined: 'v2:teamchat.chat.users_joined',
  left: 'v2:teamchat.chat.users_left',
} as const;

/** Listens to members joining and leaving groups. */
export function useChat({ channel }: ListenerProps) {
  useEvent<UsersJoinedEvent>(channel, teamchatMembershipEventTypes.joined, (event) => {
    Logger.info('PUSHER', teamchatMembershipEventTypes.joined, event);
    applyLive(applyUsersJoined(event));
  });
  useEvent<UsersLeftEvent>(channel, teamchatMembershipEventTypes.left, (event) => {
    Logger.info('PUSHER', teamchatMembershipEventTypes.left, event);
    applyLive(applyUsersLeft(event));
  });
}
