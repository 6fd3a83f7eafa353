import { getTranslator } from '@/i18n/getTranslator';
import { getChannelTranslatedName, getNewChannelTranslatedName } from '@/model/channelNames';
import type { ConversationTypeValue, MessageChannel } from '@/model/conversation';

/** A channel as pickers list it. */
export type ChannelListItem = { channel: ConversationTypeValue; title: string };

type Channel = ConversationTypeValue | MessageChannel;

/** How a chosen channel is called. */
export const getChannelDisplayName = (type: ConversationTypeValue) =>
  getNewChannelTranslatedName(type) || getChannelTranslatedName(getTranslator(), type);

/** A channel of the workspace goes by its own name, a type by its short or its translated one. */
export function toChannelListType(channel: Channel, withShortNames = false): ChannelListItem {
  if (typeof channel !== 'string') return { channel: channel.type, title: channel.name };
  const title = withShortNames
    ? (getNewChannelTranslatedName(channel) ?? '')
    : getChannelTranslatedName(getTranslator(), channel);
  return { channel, title };
}

export const toChannelListTypeArray = (channels: readonly Channel[], withShortNames = false) =>
  channels.map((channel) => toChannelListType(channel, withShortNames));
