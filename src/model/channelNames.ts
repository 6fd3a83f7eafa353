import { ConversationTypesMap } from './conversation';
import type { CustomerChannel } from './MESSAGE_CHANNEL_LIST';

type ChannelAccessor = 'fb' | 'googleBusiness' | 'whatsApp' | 'mail' | 'sms' | 'telegram' | 'instagram' | 'liveChat';
type ChannelTexts = { createConversationDialog: Record<ChannelAccessor, () => string> };

const accessors = new Map<string | undefined, ChannelAccessor>(
  Object.entries({
    FACEBOOK_MESSENGER: 'fb',
    GOOGLE_BUSINESS_MESSAGING: 'googleBusiness',
    WHATS_APP: 'whatsApp',
    MAIL: 'mail',
    SMS: 'sms',
    TELEGRAM: 'telegram',
    INSTAGRAM: 'instagram',
    LIVE_CHAT: 'liveChat',
  } satisfies Record<CustomerChannel, ChannelAccessor>),
);

/** Returns "" for an unknown channel. */
export function getChannelTranslatedName(translator: ChannelTexts, channelType?: string) {
  const accessor = accessors.get(channelType);
  return accessor ? translator.createConversationDialog[accessor]() : '';
}

/** Returns the channel's short name, which is the same in all languages, or "" for live chats and unknown channels. */
export const getNewChannelTranslatedName = (key: string): string =>
  (Object.hasOwn(ConversationTypesMap, key) && ConversationTypesMap[key]) || '';
