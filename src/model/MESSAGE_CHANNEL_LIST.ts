import type { ConversationTypeValue } from './conversation';

/**
 * The channels of customer conversations, in the order in which they are offered. Begin here with a new one: the type
 * checker then names the tables that need it too.
 */
export const MESSAGE_CHANNEL_LIST = [
  'WHATS_APP',
  'FACEBOOK_MESSENGER',
  'INSTAGRAM',
  'TELEGRAM',
  'MAIL',
  'SMS',
  'GOOGLE_BUSINESS_MESSAGING',
  'LIVE_CHAT',
] as const satisfies readonly ConversationTypeValue[];

export type CustomerChannel = (typeof MESSAGE_CHANNEL_LIST)[number];
