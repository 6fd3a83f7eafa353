/*
 * Draws a small icon and a one-line label in one shared colour, above the text in a bubble or
 * above files that have no text.
 */
import { View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** The label "forwarded" above a message. */
export function Forwarded({ variant = 'inbound' }: { variant?: 'inbound' | 'outbound' }) {
  const { key } = useTheme();
  const { hint } = useColours();
  const { t } = useLocalization();
  // The outbound bubble has its own colour for each theme. Inbound uses the general hint colour,
  // and is also what callers get when they pass no variant, as Click2Chat does.
  const color = variant === 'outbound' ? adaptable(key, colors.primary.primary900, colors.primary.primary440) : hint;
  return (
    <View style={$label}>
      <icons.forward size={14} color={color} />
      <Text
        preset="Text xxs"
        weight="medium"
        text={t.conversation.timeline.usual.forwarded()}
        numberOfLines={1}
        color={color}
      />
    </View>
  );
}

const $label: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 2 };
