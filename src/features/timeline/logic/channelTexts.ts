import type { Translator } from '@/i18n/Translator';
import { ConversationType, type ConversationTypeValue, type MessageChannel } from '@/model/conversation';

type Channel = Partial<MessageChannel>;

/** Channels whose name says all; the others also have an address or a number. */
export const NON_DESCRIPTION_TYPES: readonly ConversationTypeValue[] = [
  ConversationType.TeamChatDirect,
  ConversationType.TeamChatGroup,
  ConversationType.FacebookMessenger,
  ConversationType.Instagram,
  ConversationType.Telegram,
  ConversationType.GoogleBusiness,
  ConversationType.LiveChat,
];

/** "via Support": the channel at the head of a conversation. */
export function getConfigTitle(t: Translator, type: ConversationTypeValue, channel?: Channel | null): string {
  if (!channel) return '';
  const via = `${t.conversation.providerPrefix()} `;
  if (type === ConversationType.Mail) return via + (channel.name || channel.username || '');
  const hasPrefix =
    NON_DESCRIPTION_TYPES.includes(type) || type === ConversationType.WhatsApp || type === ConversationType.Sms;
  return (hasPrefix ? via : '') + (channel.name ?? '');
}

/** The address or number below it. */
export function getConfigDescription(
  _t: Translator,
  type: ConversationTypeValue,
  channel?: Channel | null,
): string | undefined {
  if (!channel || NON_DESCRIPTION_TYPES.includes(type)) return undefined;
  if (type === ConversationType.Mail) return channel.internalMailAddress ?? '';
  if (type === ConversationType.WhatsApp) return (channel.displayPhoneNumber || channel.phoneNumber) ?? undefined;
  if (type === ConversationType.Sms) return channel.mobileNumber ?? undefined;
  return '';
}
