import type { Translator } from '@/i18n/Translator';
import { getChannelTranslatedName } from '@/model/channelNames';
import type { ConversationTypeValue, InboxReference } from '@/model/conversation';
import type { MessageChannel, UserConversation } from '../state/messageChannelActions';

/** A row of `CreateConversationDialog`: an inbox, a channel or an existing conversation. */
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

/** One row for each inbox that has a channel. Its id is that of the first channel. */
export function toInboxRows(channels: MessageChannel[], inboxes: InboxReference[]): DialogRow[] {
  const isFirst = ({ inboxId }: MessageChannel, index: number) =>
    channels.findIndex((one) => one.inboxId === inboxId) === index;
  return channels.filter(isFirst).map(({ id, inboxId }) => ({
    id,
    inboxId,
    inboxName: inboxes.find((inbox) => inbox.id === inboxId)?.name ?? '',
  }));
}

/** The channels of the same inbox as the chosen channel. All of them if none is chosen. */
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
