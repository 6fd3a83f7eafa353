/*
 * Shows one or two chips that name the channel of a conversation: a title, and a description below
 * it if there is one. The channel and its type come from the inbox state, so the chips follow
 * changes there.
 */
import { View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { Chip } from '@/design/shared/Chip';
import { $presets } from '@/design/text/presets';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { typography } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { getInboxConversationChannelConfigurationAndType } from '@/features/inbox/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import { getConfigDescription, getConfigTitle } from '../../logic/channelTexts';

/** The channel of the conversation, shown above its oldest entry. */
export function Config({ conversationId }: { conversationId: string }) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const { messageChannelConfiguration: channel, type } = useAppSelector((state) =>
    getInboxConversationChannelConfigurationAndType(state, conversationId),
  );
  // An empty object counts as no channel too. This return has to stay below the hooks, which must
  // run in the same order on each render.
  if (!channel || Object.keys(channel).length === 0) return null;
  // An empty description leaves out the second chip; the !! below keeps the empty string itself
  // from becoming a child of the View.
  const description = getConfigDescription(type, channel);
  const $chip = {
    borderRadius: borders.xlg,
    backgroundColor: adaptable(key, colors.lunar.dark60, colors.greyscale.grey930),
  };
  // Only the colour depends on the theme, so the rest of the style is shared between renders.
  const $text = { ...$title, color: adaptable(key, colors.lunar.dark740, colors.lightmode.text.lightGrey) };
  return (
    <View style={$column}>
      <Chip title={getConfigTitle(t, type, channel)} style={$chip} textStyle={$text} />
      {!!description && <Chip title={description} style={$chip} textStyle={$text} />}
    </View>
  );
}

const $column: ViewStyle = { marginTop: 24, paddingHorizontal: 24, alignItems: 'center', gap: 2 };
const $title = {
  ...$presets['Text xs'],
  fontWeight: typography.weights.medium,
  paddingHorizontal: 10,
  paddingVertical: 3.5,
};
