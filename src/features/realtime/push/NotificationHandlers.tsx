import { useEffect, useEffectEvent, useState } from 'react';
import { navigationRef } from '@/core/navigation/navigationService';
import { storedWorkspaceId } from '@/core/session/storedWorkspaceId';
import { store } from '@/core/store/store';
import { TC_V2_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import { push } from '@/platform/push';
import { isShownInFront } from './isShownInFront';
import {
  getIsNewCSNotification,
  getIsReviewNotification,
  getIsSnoozeNotification,
  getIsTeamChatNotification,
  type PushNotificationData,
  TEAMCHAT_GROUP_NOTIFICATION,
  TEAMCHAT_THREAD_NOTIFICATION,
} from './notificationTypes';
import { useRedirect } from './useRedirect';

export type NotificationHandlersProps = {
  /** The active workspace. `undefined` while the user is choosing one. */
  workspaceId?: string;
  /** Changes the active workspace, and clears the stored data of the old one. */
  switchWorkspace: (id: string) => Promise<void> | void;
};

/** Loads the data for the screen of a team-chat notification. The code of the team chat's store is loaded here too. */
async function loadTeamchat({ notificationType, chatId, threadId }: PushNotificationData) {
  const [{ getChat }, { getThreadTimeline }, { getThreadSize }] = await Promise.all([
    import('@/features/teamchat/state/chatActions'),
    import('@/features/teamchat/state/messageActions'),
    import('@/features/teamchat/state/selectThread'),
  ]);
  if (chatId) await store.dispatch(getChat(chatId));
  const isThread = notificationType === TEAMCHAT_THREAD_NOTIFICATION && chatId && threadId;
  if (isThread && getThreadSize(store.getState(), threadId) === 0)
    await store.dispatch(
      getThreadTimeline({ id: threadId, page: 0, size: TC_V2_DEFAULT_SIZE_PER_PAGE, keepPage: true }),
    );
}

/** Decides whether a notification shows while the app is open, and opens the right screen when one is pressed. */
export function NotificationHandlers({ workspaceId, switchWorkspace }: NotificationHandlersProps) {
  const { redirect, teamchatRedirect } = useRedirect();

  async function openTeamchat(data: PushNotificationData) {
    const { notificationType, chatId, threadId, chatType } = data;
    await loadTeamchat(data);
    if (!chatId) return;
    if (notificationType !== TEAMCHAT_THREAD_NOTIFICATION) {
      const type = notificationType === TEAMCHAT_GROUP_NOTIFICATION ? 'group' : 'direct';
      return teamchatRedirect('TeamchatChat', { type, threadId, id: chatId });
    }
    const type = chatType?.toLowerCase() === 'group' ? 'group' : 'direct';
    if (threadId) return teamchatRedirect('Thread', { type, threadId, id: chatId });
  }

  const show = useEffectEvent((data: PushNotificationData) => {
    const { notificationType, conversationId } = data;
    if (getIsNewCSNotification(notificationType) || getIsSnoozeNotification(notificationType))
      redirect('Chat', { conversationId });
    else if (getIsReviewNotification(notificationType)) redirect('Reviews');
    else if (getIsTeamChatNotification(notificationType)) void openTeamchat(data);
  });

  /** The pressed notification, until its workspace is the active one. */
  const [opened, setOpened] = useState<PushNotificationData>();
  const open = useEffectEvent(async (data: PushNotificationData = {}) => {
    setOpened(data);
    const { workspaceId: target } = data;
    if (!target || target === workspaceId) return;
    await switchWorkspace(target);
    // The change of the workspace has failed: do not open a conversation that only the other workspace has.
    if (storedWorkspaceId.get() !== target) setOpened((latest) => (latest === data ? undefined : latest));
  });
  useEffect(() => {
    // Wait for the change: the screens of the old workspace would take the redirect and close.
    if (!opened || (opened.workspaceId && opened.workspaceId !== workspaceId)) return;
    setOpened(undefined);
    show(opened);
  }, [opened, workspaceId]);

  useEffect(() => {
    push.setForegroundHandler(({ additionalData = {} }) =>
      isShownInFront(additionalData, navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
    );
    push.setOpenedHandler(({ additionalData }) => void open(additionalData));
    return () => {
      // After a sign-out ignore all notifications.
      push.setForegroundHandler(() => false);
      push.setOpenedHandler(() => {});
    };
  }, []);

  return null;
}
