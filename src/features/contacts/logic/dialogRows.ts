import type { Translator } from '@/i18n/Translator';
import { getChannelTranslatedName } from '@/model/channelNames';
import type { ConversationTypeValue, InboxReference } from '@/model/conversation';
import type { MessageChannel, UserConversation } from '../state/messageChannelActions';

/** A line of the dialog that continues or begins a conversation with a contact. */
export type DialogRow = {
  id: string;
  inboxId: string;
  inboxName?: string;
  name?: string;
  conversationType?: ConversationTypeValue;
  phone?: string | null;
  email?: string | null;
};

export const toConversationRows = (t: Translator, conversations: UserConversation[]): DialogRow[] =>
  conversations.map(({ id, type, inboxId, inboxName }) => ({
    id,
    inboxId,
    inboxName,
    conversationType: type,
    name: getChannelTranslatedName(t, type),
  }));

/** One for each inbox that has a channel, with the id of its first one. */
export function toInboxRows(channels: MessageChannel[], inboxes: InboxReference[]): DialogRow[] {
  const isFirst = ({ inboxId }: MessageChannel, index: number) =>
    channels.findIndex((one) => one.inboxId === inboxId) === index;
  return channels.filter(isFirst).map(({ id, inboxId }) => ({
    id,
    inboxId,
    inboxName: inboxes.find((inbox) => inbox.id === inboxId)?.name ?? '',
  }));
}

/** All channels, or those of the inbox to which the chosen one belongs. */
export function toChannelRows(channels: MessageChannel[], chosenId?: string): DialogRow[] {
  const chosen = channels.find(({ id }) => id === chosenId);
  const offered = chosen ? channels.filter(({ inboxId }) => inboxId === chosen.inboxId) : channels;
  return offered.map((channel) => ({
    id: channel.id,
    inboxId: channel.inboxId,
    name: channel.name,
    conversationType: channel.conversationType,
    phone: channel.phoneNumber || channel.mobileNumber || channel.redirectNumber,
    email: channel.email || channel.internalMailAddress,
  }));
}
