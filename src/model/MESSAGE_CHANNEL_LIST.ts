import type { ConversationTypeValue } from './conversation';

/** The channels of customer conversations, in the order in which they are offered. */
export const MESSAGE_CHANNEL_LIST: readonly ConversationTypeValue[] = [
  'WHATS_APP',
  'FACEBOOK_MESSENGER',
  'INSTAGRAM',
  'TELEGRAM',
  'MAIL',
  'SMS',
  'GOOGLE_BUSINESS_MESSAGING',
  'LIVE_CHAT',
];
