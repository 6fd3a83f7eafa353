import { getTranslator } from '@/i18n/getTranslator';
import { getChannelTranslatedName, getNewChannelTranslatedName } from '@/model/channelNames';
import type { ConversationTypeValue, MessageChannel } from '@/model/conversation';

/** A channel as the pickers show it. */
export type ChannelListItem = { channel: ConversationTypeValue; title: string };

type Channel = ConversationTypeValue | MessageChannel;

/** The channel's short name, or its translated one if it has none. */
export const getChannelDisplayName = (type: ConversationTypeValue) =>
  getNewChannelTranslatedName(type) || getChannelTranslatedName(getTranslator(), type);

/**
 * A channel of the workspace has its own name; a mere type gets its short or its translated name. Short names are the same
 * in all languages. For a type without one the title is empty, and the row shows the translated name.
 */
function toChannelListType(channel: Channel, withShortNames = false): ChannelListItem {
  if (typeof channel !== 'string') return { channel: channel.type, title: channel.name };
  const title = withShortNames
    ? getNewChannelTranslatedName(channel)
    : getChannelTranslatedName(getTranslator(), channel);
  return { channel, title };
}

/** Converts channels, or mere types, to the items of a picker. */
export const toChannelListTypeArray = (channels: readonly Channel[], withShortNames = false) =>
  channels.map((channel) => toChannelListType(channel, withShortNames));
