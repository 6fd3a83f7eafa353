/*
 * Draws a tinted box with a coloured left edge, holding up to two lines of title and three of
 * text. It can be pressed only when the caller passes a handler, and an empty title or text leaves
 * no gap.
 */
import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { getBubbleTextColor } from './bubble';

type Props = { title?: string | null; text?: string | null; variant: 'inbound' | 'outbound'; onPress?: () => void };

/** What a message answers or belongs to, above its text. */
export function Quote({ title, text, variant, onPress }: Props) {
  const { key } = useTheme();
  const color = getBubbleTextColor(key);
  const isInbound = variant === 'inbound';
  // The eight-digit colours end in their opacity: 0F is 15 of 255, about 6%, and 29 is 41 of 255,
  // about 16%. The bubble's colour shows through them.
  const backgroundColor = isInbound
    ? adaptable(key, colors.lunar.dark230, '#0D0E110F')
    : adaptable(key, colors.common.white15, '#1FB6FF29');
  const borderLeftColor = isInbound
    ? adaptable(key, colors.lunar.dark500, colors.greyscale.grey640)
    : adaptable(key, colors.common.white80, colors.primary.primary560);
  // Without onPress the same box stays, but disabled and without the button role, so screen
  // readers do not announce an action.
  return (
    <Press
      feedback="dim"
      role={onPress ? 'button' : 'none'}
      disabled={!onPress}
      onPress={onPress}
      style={[$quote, { backgroundColor, borderLeftColor }]}
    >
      {!!title && <Text preset="Text xs" text={title} numberOfLines={2} color={color} />}
      {!!text && <Text preset="Text xs" weight="regular" text={text} numberOfLines={3} color={color} />}
    </Press>
  );
}

/**
 * The negative side margin widens the box by 4 on each side into the bubble's padding.
 */
const $quote: ViewStyle = {
  alignSelf: 'stretch',
  marginTop: 2,
  marginBottom: 6,
  marginHorizontal: -4,
  paddingVertical: 6,
  paddingHorizontal: 8,
  borderLeftWidth: borders.thin,
  borderRadius: borders.base,
};
