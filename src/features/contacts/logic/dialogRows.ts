import type { Translator } from '@/i18n/Translator';
import { getChannelTranslatedName } from '@/model/channelNames';
import type { ContactConversation } from '@/model/contact';
import type { ConversationTypeValue, InboxReference, MessageChannel } from '@/model/conversation';

/** A row of `CreateConversationDialog`: an inbox, a channel or an existing conversation. */
export type DialogRow = {
  id: string;
  inboxName?: string;
  name?: string;
  conversationType?: ConversationTypeValue;
  phone?: string | null;
  email?: string | null;
};

export const toConversationRows = (t: Translator, conversations: ContactConversation[]): DialogRow[] =>
  conversations.map(({ id, type, inbox }) => ({
    id,
    inboxName: inbox.name,
    conversationType: type,
    name: getChannelTranslatedName(t, type),
  }));

/** One row for each inbox that has a channel. Its id is that of the first channel. */
export function toInboxRows(channels: MessageChannel[], inboxes: InboxReference[]): DialogRow[] {
  const isFirst = ({ inboxId }: MessageChannel, index: number) =>
    channels.findIndex((one) => one.inboxId === inboxId) === index;
  return channels.filter(isFirst).map(({ id, inboxId }) => ({
    id,
    inboxName: inboxes.find((inbox) => inbox.id === inboxId)?.name ?? '',
  }));
}

/** The channels of the same inbox as the chosen channel. All of them if none is chosen. */
export function toChannelRows(channels: MessageChannel[], chosenId?: string): DialogRow[] {
  const chosen = channels.find(({ id }) => id === chosenId);
  const offered = chosen ? channels.filter(({ inboxId }) => inboxId === chosen.inboxId) : channels;
  return offered.map((channel) => ({
    id: channel.id,
    name: channel.name,
    conversationType: channel.type,
    phone: channel.phoneNumber || channel.mobileNumber || channel.redirectNumber,
    email: channel.email || channel.internalMailAddress,
  }));
}
