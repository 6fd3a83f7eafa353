import { getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { sleep } from '@/core/helpers/sleep';
import { navigationRef } from '@/core/navigation/navigationService';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { useAppDispatch } from '@/core/store/store';
import { createUnreadEntryMutation } from '@/features/inbox/queries/unreadConversations';
import type { UserWorkspace } from '@/model/people';
import { useEvent } from '../connection/useEvent';
import { useMultiWorkspaceEvent } from '../connection/useMultiWorkspaceEvent';
import { isSameConversation } from '../logic/isSameConversation';
import { applyMessageUpdate, applyNewMessage } from './applyMessages';
import { isNewAndUnread } from './changes';
import { logEvent } from './logEvent';
import type { ListenerProps, MessageUpdateEvent, NewMessageEvent } from './types';

export const messageEventTypes = { newMessage: 'v3:messages.new', messageUpdate: 'v1:messages.update' } as const;

/** By then the platform's answer to whoever has written the message is there too. */
const WAIT = 200;

/** Messages that arrive or change. Of other workspaces only what is unread. */
export function useMessage({ channel, enableLog = true, multiWorkspaceChannelMap, options }: ListenerProps) {
  const dispatch = useAppDispatch();
  const apiClient = useWorkspaceApiClient();
  const { workspaceId: activeId } = useWorkspaceContext();

  async function handleNewMessage(event: NewMessageEvent, { workspaceId }: UserWorkspace) {
    const { conversation, listConversation, timelineObject } = event;
    const isShown = () => isSameConversation(navigationRef.getCurrentRoute()?.params, conversation.id);
    const apply = async () => {
      await sleep(WAIT);
      if (navigationRef.isReady() && isNewAndUnread(timelineObject) && !isShown())
        createUnreadEntryMutation(getWorkspaceScopedApiClient(apiClient, workspaceId), {
          conversation: listConversation,
        });
    };
    if (workspaceId !== activeId) return apply();
    return dispatch(async (send) => {
      await apply();
      logEvent(enableLog, messageEventTypes.newMessage, event);
      await send(applyNewMessage(event));
    });
  }
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, messageEventTypes.newMessage, handleNewMessage, options);

  useEvent<MessageUpdateEvent>(channel, messageEventTypes.messageUpdate, (event) =>
    dispatch(async (send) => {
      await sleep(WAIT);
      logEvent(enableLog, messageEventTypes.messageUpdate, event);
      await send(applyMessageUpdate(event));
    }),
  );
}
