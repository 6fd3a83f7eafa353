/*
 * Draws a bordered button with an icon before its title, in colours that follow the theme. It
 * holds no state: presses and other behaviour go straight through to `Press`.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import type { PressProps } from '@/design/buttons/Press.types';
import { Icon } from '@/design/icons/Icon';
import type { IconName } from '@/design/icons/icons';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

export type OutlinedButtonProps = Omit<PressProps, 'children' | 'feedback'> & { title: string; icon: IconName };

/**
 * `rest` is spread before the feedback and the scale, so these are the same for each such button.
 * The caller's `style` comes last in the list and can override the layout, as the upload button
 * does with `alignSelf: 'flex-start'` so as not to stretch across its parent.
 */
export function OutlinedButton({ title, icon, style, ...rest }: OutlinedButtonProps) {
  const { key } = useTheme();
  const { ink: color } = useColours();
  const borderColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey870);
  return (
    <Press {...rest} feedback="shrink" activeScale={0.995} style={[$button, { borderColor }, style]}>
      <Icon name={icon} size={16} color={color} />
      <Text text={title} style={[text.listItemMenu, $title, { color }]} />
    </Press>
  );
}

const $button: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  height: 40,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderRadius: borders.base,
};
const $title: TextStyle = { fontWeight: '500' };
