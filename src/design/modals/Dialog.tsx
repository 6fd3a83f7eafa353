/*
 * Lays out a short message as a column that fills its sheet: a heading, a text that takes the free
 * height, and buttons below it. The parts share no state. Each reads the theme's colours itself,
 * so a caller only nests them in `Container` in the order in which they should appear. Title and
 * Description hand their remaining text props on, while Action accepts just a label, a handler and
 * a variant.
 */
import type { ReactNode } from 'react';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { Text, type TextProps } from '../text/Text';
import { text } from '../text/textStyles';
import { colors } from '../theme/colors';
import { LUNAR_MODAL_BORDERS } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';

function Container({ children }: { children?: ReactNode }) {
  const { card: backgroundColor, surface: borderColor } = useColours();
  const { bottom } = useSafeAreaInsets();
  // An inset of 0 also falls back to 20, because `||` skips it. An inset of 34 gives 34, not 54.
  // `getSnapPoints` adds the same `bottom || 20` to some heights, so change both together.
  return <View style={[$container, { backgroundColor, borderColor, paddingBottom: bottom || 20 }]}>{children}</View>;
}

type LineProps = Omit<TextProps, 'text'> & { title?: string };

/**
 * Callers can override the role, the line limit and the font fitting, because `rest` comes after
 * them. `text` comes after `rest` and stays fixed.
 */
const Title = deepMemo(function Title({ title = '', style, ...rest }: LineProps) {
  const color = useColours().ink;
  return (
    <Text
      role="heading"
      numberOfLines={1}
      adjustsFontSizeToFit
      {...rest}
      text={title}
      style={[text.permissionsModalTitle, { color }, style]}
    />
  );
});

const Description = deepMemo(function Description({ title = '', style, ...rest }: LineProps) {
  const color = useColours().hint;
  return <Text {...rest} text={title} style={[text.permissionsModalDescription, $description, { color }, style]} />;
});

type ActionProps = { title?: string; onPress?: () => void; variant?: 'default' | 'cancel' };

const Action = deepMemo(function Action({ title = '', onPress, variant = 'default' }: ActionProps) {
  const isCancel = variant === 'cancel';
  const accent = useColours().accent;
  return (
    <CorvalineButton
      label={title}
      onPressed={onPress}
      customContainerStyle={isCancel && { backgroundColor: colors.common.transparent }}
      customTextStyle={[text.drawerHeaderTitle, isCancel && { color: accent }]}
    />
  );
});

/** The parts of short messages in a sheet: title, description, one or two buttons. */
export const Dialog = { Container, Title, Description, Action };

const $container: ViewStyle = {
  ...LUNAR_MODAL_BORDERS,
  width: '100%',
  height: '100%',
  paddingTop: 20,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderBottomWidth: 0,
};
/** Fills the free height, so that the buttons are at the bottom. */
const $description: TextStyle = { marginTop: 8, marginBottom: 16, flexGrow: 1 };
