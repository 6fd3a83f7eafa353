import type { Channel } from 'pusher-js';
import { useEvent } from '../../connection/useEvent';
import { applyLive } from '../../liveQueue';
import { logEvent } from '../logEvent';
import { applyGroupDeletion, applyGroupUpdate, type GroupUpdatedEvent } from './applyGroups';

export const teamchatGroupEventTypes = {
  update: 'v2:teamchat.group.updated',
  delete: 'v2:teamchat.group.deleted',
} as const;

export function useGroups({ channel, enableLog = true }: { channel?: Channel; enableLog?: boolean }) {
  useEvent<GroupUpdatedEvent>(channel, teamchatGroupEventTypes.update, (event) => {
    logEvent(enableLog, teamchatGroupEventTypes.update, event);
    applyLive(applyGroupUpdate(event));
  });
  useEvent<{ chatId: string }>(channel, teamchatGroupEventTypes.delete, (event) => {
    logEvent(enableLog, teamchatGroupEventTypes.delete, event);
    applyLive(applyGroupDeletion(event));
  });
}
