/*
 * Brings changes and deletions of team chat groups from the channel into the store, through
 * changes that `applyGroups` builds and `applyLive` applies.
 */
import { Logger } from '@/core/helpers/Logger';
import { useEvent } from '../../connection/useEvent';
import { applyLive } from '../../liveQueue';
import type { ListenerProps } from '../types';
import { applyGroupDeletion, applyGroupUpdate, type GroupUpdatedEvent } from './applyGroups';

/**
 * Exported because `useUnread` binds `delete` as well, on the channels of all the user's
 * workspaces. A new name here changes both listeners.
 */
export const teamchatGroupEventTypes = {
  update: 'v2:teamchat.group.updated',
  delete: 'v2:teamchat.group.deleted',
} as const;

/** Listens to changed and deleted groups. */
export function useGroups({ channel }: ListenerProps) {
  useEvent<GroupUpdatedEvent>(channel, teamchatGroupEventTypes.update, (event) => {
    Logger.info('PUSHER', teamchatGroupEventTypes.update, event);
    applyLive(applyGroupUpdate(event));
  });
  useEvent<{ chatId: string }>(channel, teamchatGroupEventTypes.delete, (event) => {
    Logger.info('PUSHER', teamchatGroupEventTypes.delete, event);
    applyLive(applyGroupDeletion(event));
  });
}
