/** What the platform attaches to a notification. */
export type PushNotificationData = {
  notificationType?: string;
  conversationId?: string;
  /** A direct or a group, also of a reply in a thread. */
  chatId?: string;
  /** The message that a thread hangs on. */
  threadId?: string;
  /** As team-chat records name it. */
  chatType?: string;
  workspaceId?: string;
};

export const MENTION = 'MENTIONED_IN_NOTE';
export const REVIEW_NOTIFICATION_TYPE = 'NEW_REVIEW';
export const TEAMCHAT_DIRECT_NOTIFICATION = 'TC_NEW_MESSAGE_DIRECT';
export const TEAMCHAT_GROUP_NOTIFICATION = 'TC_NEW_MESSAGE_GROUP';
export const TEAMCHAT_THREAD_NOTIFICATION = 'TC_NEW_MESSAGE_THREAD';

export const CS_MESSAGE_NOTIFICATIONS_CATEGORIES = [
  'NEW_MESSAGE',
  'NEW_MESSAGE_ASSIGNED_ME',
  'NEW_MESSAGE_ASSIGNED_OTHERS',
  'NEW_MESSAGE_UNASSIGNED',
];
export const SNOOZE_NOTIFICATION_CATEGORIES = ['ACTIVATE_SNOOZE', 'ACTIVATE_SNOOZE_ASSIGNED_ME'];
export const TEAM_CHAT_NOTIFICATION_CATEGORIES = [
  TEAMCHAT_DIRECT_NOTIFICATION,
  TEAMCHAT_GROUP_NOTIFICATION,
  TEAMCHAT_THREAD_NOTIFICATION,
];

/** A customer's message, or a colleague who mentions the user in a conversation. */
export const getIsNewCSNotification = (type = '') =>
  type === MENTION || CS_MESSAGE_NOTIFICATIONS_CATEGORIES.includes(type);
export const getIsSnoozeNotification = (type = '') => SNOOZE_NOTIFICATION_CATEGORIES.includes(type);
export const getIsReviewNotification = (type = '') => type === REVIEW_NOTIFICATION_TYPE;
export const getIsTeamChatNotification = (type = '') => TEAM_CHAT_NOTIFICATION_CATEGORIES.includes(type);
