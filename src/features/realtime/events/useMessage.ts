import { getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { navigationRef } from '@/core/navigation/navigationService';
import { useWorkspaceContext } from '@/core/session/WorkspaceContext';
import { createUnreadEntryMutation } from '@/features/inbox/queries/unreadConversations';
import type { UserWorkspace } from '@/model/people';
import { useEvent } from '../connection/useEvent';
import { useMultiWorkspaceEvent } from '../connection/useMultiWorkspaceEvent';
import { applyLive } from '../liveQueue';
import { isSameConversation } from '../logic/isSameConversation';
import { applyMessageUpdate, applyNewMessage } from './applyMessages';
import { isNewAndUnread } from './changes';
import { logEvent } from './logEvent';
import type { ListenerProps, MessageUpdateEvent, NewMessageEvent } from './types';

export const messageEventTypes = { newMessage: 'v3:messages.new', messageUpdate: 'v1:messages.update' } as const;

/** Messages that arrive or change. Of other workspaces only what is unread. */
export function useMessage({ channel, enableLog = true, multiWorkspaceChannelMap, options }: ListenerProps) {
  const apiClient = useWorkspaceApiClient();
  const { workspaceId: activeId } = useWorkspaceContext();

  function handleNewMessage(event: NewMessageEvent, { workspaceId }: UserWorkspace) {
    const { conversation, listConversation, timelineObject } = event;
    const isShown = () => isSameConversation(navigationRef.getCurrentRoute()?.params, conversation.id);
    if (navigationRef.isReady() && isNewAndUnread(timelineObject) && !isShown())
      createUnreadEntryMutation(getWorkspaceScopedApiClient(apiClient, workspaceId), {
        conversation: listConversation,
      });
    if (workspaceId !== activeId) return;
    logEvent(enableLog, messageEventTypes.newMessage, event);
    applyLive(applyNewMessage(event));
  }
  useMultiWorkspaceEvent(multiWorkspaceChannelMap, messageEventTypes.newMessage, handleNewMessage, options);

  useEvent<MessageUpdateEvent>(channel, messageEventTypes.messageUpdate, (event) => {
    logEvent(enableLog, messageEventTypes.messageUpdate, event);
    applyLive(applyMessageUpdate(event));
  });
}
