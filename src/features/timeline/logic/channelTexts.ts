import type { Translator } from '@/i18n/Translator';
import { ConversationType, type ConversationTypeValue, type MessageChannel } from '@/model/conversation';

type Channel = Partial<MessageChannel>;

/** Channels without an address or a number to show below their name. */
const NON_DESCRIPTION_TYPES: readonly ConversationTypeValue[] = [
  ConversationType.TeamChatDirect,
  ConversationType.TeamChatGroup,
  ConversationType.FacebookMessenger,
  ConversationType.Instagram,
  ConversationType.Telegram,
  ConversationType.GoogleBusiness,
  ConversationType.LiveChat,
];

/** The title above the oldest entry of a conversation, such as "via Support". */
export function getConfigTitle(t: Translator, type: ConversationTypeValue, channel?: Channel | null): string {
  if (!channel) return '';
  const via = `${t.conversation.providerPrefix()} `;
  if (type === ConversationType.Mail) return via + (channel.name || channel.username || '');
  const hasPrefix =
    NON_DESCRIPTION_TYPES.includes(type) || type === ConversationType.WhatsApp || type === ConversationType.Sms;
  return (hasPrefix ? via : '') + (channel.name ?? '');
}

/** The address or number of the channel, shown below the title. */
export function getConfigDescription(type: ConversationTypeValue, channel?: Channel | null): string | undefined {
  if (!channel || NON_DESCRIPTION_TYPES.includes(type)) return undefined;
  if (type === ConversationType.Mail) return channel.internalMailAddress ?? '';
  if (type === ConversationType.WhatsApp) return (channel.displayPhoneNumber || channel.phoneNumber) ?? undefined;
  if (type === ConversationType.Sms) return channel.mobileNumber ?? undefined;
  return '';
}
