import type { Channel } from 'pusher-js';
import { sleep } from '@/core/helpers/sleep';
import { useAppDispatch } from '@/core/store/store';
import { toNormalDate } from '@/features/teamchat/logic/toNormalDate';
import { getChat } from '@/features/teamchat/state/chatActions';
import { groups } from '@/features/teamchat/state/groups';
import { search } from '@/features/teamchat/state/search';
import type { EventTime, V2Chat } from '@/model/teamChat';
import { useEvent } from '../../connection/useEvent';
import { logEvent } from '../logEvent';

export const teamchatGroupEventTypes = {
  update: 'v2:teamchat.group.updated',
  delete: 'v2:teamchat.group.deleted',
} as const;

type GroupUpdatedEvent = { chat: Omit<V2Chat, 'createdAt'> & { createdAt: EventTime } };

const WAIT = 50;

export function useGroups({ channel, enableLog = true }: { channel?: Channel; enableLog?: boolean }) {
  const dispatch = useAppDispatch();

  useEvent<GroupUpdatedEvent>(channel, teamchatGroupEventTypes.update, (event) =>
    dispatch(async (send) => {
      await sleep(WAIT);
      logEvent(enableLog, teamchatGroupEventTypes.update, event);
      const changes = { ...event.chat, createdAt: toNormalDate(event.chat.createdAt) };
      send(groups.actions.addGroups([changes]));
      send(search.actions.updateGroups([{ id: changes.id, changes }]));
      await send(getChat(changes.id));
    }),
  );
  useEvent<{ chatId: string }>(channel, teamchatGroupEventTypes.delete, (event) =>
    dispatch(async (send) => {
      await sleep(WAIT);
      logEvent(enableLog, teamchatGroupEventTypes.delete, event);
      send(groups.actions.removeGroups([event.chatId]));
      send(search.actions.removeGroups([event.chatId]));
    }),
  );
}
