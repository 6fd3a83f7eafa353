import { isSameConversation } from '../logic/isSameConversation';
import { getIsNewCSNotification, getIsTeamChatNotification, type PushNotificationData } from './notificationTypes';

type ShownRoute = { name: string; params?: object };

/**
 * Whether to show a notification while the app is open. Not if it tells of a message or a mention in the conversation,
 * chat or thread on screen, or in the chat below that thread: the user finds it there anyway.
 */
export function isShownInFront(
  { notificationType, conversationId = '', chatId, threadId }: PushNotificationData,
  route?: ShownRoute,
): boolean {
  if (getIsNewCSNotification(notificationType))
    return !(route?.name === 'Chat' && isSameConversation(route.params, conversationId));
  if (getIsTeamChatNotification(notificationType) && ['TeamchatChat', 'Thread'].includes(route?.name ?? '')) {
    const shown = (route?.params ?? {}) as { id?: string; threadId?: string };
    const isChatShown = Boolean(chatId) && shown.id === chatId;
    return !(isChatShown && (!threadId || shown.threadId === threadId));
  }
  return true;
}
