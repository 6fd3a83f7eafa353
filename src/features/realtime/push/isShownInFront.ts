import { getIsNewCSNotification, getIsTeamChatNotification, type PushNotificationData } from './notificationTypes';

type ShownRoute = { name: string; params?: object };

/** Whether to show a notification while the app is open. Not if the present screen shows the same message already. */
export function isShownInFront(
  { notificationType, conversationId, chatId, threadId }: PushNotificationData,
  route?: ShownRoute,
): boolean {
  const shown = (route?.params ?? {}) as { conversationId?: string; id?: string; threadId?: string };
  if (getIsNewCSNotification(notificationType) && route?.name === 'Chat')
    return !conversationId || shown.conversationId !== conversationId;
  if (getIsTeamChatNotification(notificationType) && ['TeamchatChat', 'Thread'].includes(route?.name ?? '')) {
    const isChatShown = Boolean(chatId) && shown.id === chatId;
    return !(isChatShown && (!threadId || shown.threadId === threadId));
  }
  return true;
}
