/*
 * Draws an outlined button with a title. It has no action of its own: `onPress` and the other
 * press props come from the caller and go on to `Press`.
 */
import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import type { PressProps } from '@/design/buttons/Press.types';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

/** The button that opens a file in the browser. */
export function UnsupportedAttachment({ title, style, ...press }: PressProps & { title: string }) {
  const { key } = useTheme();
  const { ink } = useColours();
  // Placed after `$button` but before the caller's `style`, which can therefore override it.
  const borderColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey870);
  return (
    <Press {...press} feedback="shrink" activeScale={0.995} style={[$button, { borderColor }, style]}>
      <Text text={title} preset="Text sm" weight="semiBold" color={ink} />
    </Press>
  );
}

/**
 * No width is set, so in a centred parent it follows the title.
 */
const $button: ViewStyle = {
  height: 40,
  paddingHorizontal: 20,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: borders.md,
};
