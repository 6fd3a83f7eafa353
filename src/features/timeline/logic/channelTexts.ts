import type { Translator } from '@/i18n/Translator';
import type { ConversationTypeValue, MessageChannel } from '@/model/conversation';
import { MESSAGE_CHANNEL_LIST } from '@/model/MESSAGE_CHANNEL_LIST';

type Channel = Partial<MessageChannel>;

/** The types whose channels are shown as "via" and their name. */
const VIA_TYPES: readonly ConversationTypeValue[] = [...MESSAGE_CHANNEL_LIST, 'direct', 'group'];

/** The title above the oldest entry of a conversation, such as "via Support". */
export function getConfigTitle(t: Translator, type: ConversationTypeValue, channel: Channel): string {
  const via = `${t.conversation.providerPrefix()} `;
  if (type === 'MAIL') return via + (channel.name || channel.username || '');
  return (VIA_TYPES.includes(type) ? via : '') + (channel.name ?? '');
}

/** The address or number of the channel, shown below the title. Other types of channels have none. */
export function getConfigDescription(type: ConversationTypeValue, channel: Channel) {
  if (type === 'MAIL') return channel.internalMailAddress;
  if (type === 'WHATS_APP') return channel.displayPhoneNumber || channel.phoneNumber;
  return type === 'SMS' ? channel.mobileNumber : undefined;
}
