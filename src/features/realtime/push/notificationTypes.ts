/** The data that the platform attaches to a notification. */
export type PushNotificationData = {
  notificationType?: string;
  conversationId?: string;
  /** The direct chat or the group. Set for a reply in a thread too. */
  chatId?: string;
  /** The message to which the thread belongs. */
  threadId?: string;
  /** The type of the chat, with the same names as in the team chat's records. */
  chatType?: string;
  workspaceId?: string;
};

const CS_NEW_MESSAGE = 'NEW_MESSAGE';
const CS_NEW_MESSAGE_ASSIGNED_ME = 'NEW_MESSAGE_ASSIGNED_ME';
const CS_NEW_MESSAGE_ASSIGNED_OTHERS = 'NEW_MESSAGE_ASSIGNED_OTHERS';
const CS_NEW_MESSAGE_UNASSIGNED = 'NEW_MESSAGE_UNASSIGNED';
const MENTION = 'MENTIONED_IN_NOTE';
const ACTIVATE_SNOOZE = 'ACTIVATE_SNOOZE';
const ACTIVE_SNOOZE_ASSIGNED_ME = 'ACTIVATE_SNOOZE_ASSIGNED_ME';
const REVIEW_NOTIFICATION_TYPE = 'NEW_REVIEW';
const TEAMCHAT_DIRECT_NOTIFICATION = 'TC_NEW_MESSAGE_DIRECT';
export const TEAMCHAT_GROUP_NOTIFICATION = 'TC_NEW_MESSAGE_GROUP';
export const TEAMCHAT_THREAD_NOTIFICATION = 'TC_NEW_MESSAGE_THREAD';

const CS_MESSAGE_NOTIFICATIONS_CATEGORIES = [
  CS_NEW_MESSAGE,
  CS_NEW_MESSAGE_ASSIGNED_ME,
  CS_NEW_MESSAGE_ASSIGNED_OTHERS,
  CS_NEW_MESSAGE_UNASSIGNED,
];
const SNOOZE_NOTIFICATION_CATEGORIES = [ACTIVATE_SNOOZE, ACTIVE_SNOOZE_ASSIGNED_ME];
const TEAM_CHAT_NOTIFICATION_CATEGORIES = [
  TEAMCHAT_DIRECT_NOTIFICATION,
  TEAMCHAT_GROUP_NOTIFICATION,
  TEAMCHAT_THREAD_NOTIFICATION,
];

/** Whether the notification is about a customer's message, or about a mention of the user in a conversation. */
export const getIsNewCSNotification = (type = '') =>
  type === MENTION || CS_MESSAGE_NOTIFICATIONS_CATEGORIES.includes(type);
export const getIsSnoozeNotification = (type = '') => SNOOZE_NOTIFICATION_CATEGORIES.includes(type);
export const getIsReviewNotification = (type = '') => type === REVIEW_NOTIFICATION_TYPE;
export const getIsTeamChatNotification = (type = '') => TEAM_CHAT_NOTIFICATION_CATEGORIES.includes(type);
