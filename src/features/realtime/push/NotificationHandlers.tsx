import { useEffect, useEffectEvent, useState } from 'react';
import { getCurrentRoute } from '@/core/navigation/navigationService';
import { getReviewListParams } from '@/core/navigation/tabs';
import { storedWorkspaceId } from '@/core/session/storedWorkspaceId';
import { store } from '@/core/store/store';
import { refreshReviews } from '@/features/reviews/state/actions';
import { getReviewsHelpers } from '@/features/reviews/state/selectors';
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
  /** Called when a notification is pressed. */
  onOpen: () => void;
};

/** Decides whether a notification shows while the app is open, and opens the right screen when one is pressed. */
export function NotificationHandlers({ workspaceId, switchWorkspace, onOpen }: NotificationHandlersProps) {
  const { redirect, teamchatRedirect } = useRedirect(workspaceId);

  // The screens load the chat and the thread. Loading them here first would open them late, above what the user has
  // begun meanwhile.
  function openTeamchat({ notificationType, chatId, threadId, chatType }: PushNotificationData) {
    if (!chatId) return;
    if (notificationType !== TEAMCHAT_THREAD_NOTIFICATION) {
      const type = notificationType === TEAMCHAT_GROUP_NOTIFICATION ? 'group' : 'direct';
      return teamchatRedirect({ type, id: chatId });
    }
    const type = chatType?.toLowerCase() === 'group' ? 'group' : 'direct';
    if (threadId) return teamchatRedirect({ type, threadId, id: chatId });
  }

  const show = useEffectEvent((data: PushNotificationData) => {
    const { notificationType, conversationId } = data;
    if (getIsNewCSNotification(notificationType) || getIsSnoozeNotification(notificationType))
      redirect('Chat', { conversationId });
    else if (getIsReviewNotification(notificationType)) {
      redirect('Reviews', getReviewListParams());
      // There are no live events for reviews, so a list that has loaded before would lack the new one.
      if (getReviewsHelpers(store.getState()).isLoaded) void store.dispatch(refreshReviews());
    } else if (getIsTeamChatNotification(notificationType)) openTeamchat(data);
  });

  /** The pressed notification, until its workspace is the active one. */
  const [opened, setOpened] = useState<PushNotificationData>();
  const open = useEffectEvent(async (data: PushNotificationData = {}) => {
    const { workspaceId: target } = data;
    onOpen();
    setOpened(data);
    if (!target || target === workspaceId) return;
    await switchWorkspace(target);
    // The change has failed, or the user has chosen another workspace meanwhile. The conversation does not exist there.
    if (storedWorkspaceId.get() !== target) setOpened((latest) => (latest === data ? undefined : latest));
  });
  useEffect(() => {
    if (!opened) return;
    const { workspaceId: target } = opened;
    // Wait for the change: the screens of the old workspace would take the redirect and close.
    if (target && target !== workspaceId) return;
    setOpened(undefined);
    show(opened);
  }, [opened, workspaceId]);

  useEffect(() => {
    push.setForegroundHandler(({ additionalData = {} }) => isShownInFront(additionalData, getCurrentRoute()));
    push.setOpenedHandler(({ additionalData }) => void open(additionalData));
    return () => {
      // After a sign-out ignore all notifications.
      push.setForegroundHandler(() => false);
      push.setOpenedHandler(() => {});
    };
  }, []);

  return null;
}
