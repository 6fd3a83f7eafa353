/*
 * Shows a centred title that can also be a control. The props decide what a press does, and from
 * that follows what screen readers hear: a button if there is something to press, otherwise a
 * heading.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { openDrawer } from '@/core/navigation/navigationService';
import { Press } from '../buttons/Press';
import { Icon } from '../icons/Icon';
import { Text } from '../text/Text';
import { text } from '../text/text';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';

type Props = {
  title?: string;
  /** Shows an arrow. A press opens the drawer, unless `onPress` is given. */
  withArrow?: boolean;
  /**
   * Replaces the drawer even if `withArrow` is set. It also works without the arrow.
   */
  onPress?: () => void;
  /**
   * Blocks the press but leaves the role as it is: a disabled title with a handler is still a
   * button.
   */
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied last, after the theme's colour, so it can replace that too.
   */
  textStyle?: StyleProp<TextStyle>;
};

export const Title = deepMemo(function Title({
  title = '',
  withArrow = false,
  onPress,
  isDisabled = false,
  style,
  textStyle,
}: Props) {
  const { ink: color } = useColours();
  // The caller's handler comes first, then the drawer if there is an arrow. With neither it is
  // undefined, and the title is plain text.
  const press = onPress ?? (withArrow ? openDrawer : undefined);
  // One of the two elements carries the role: `Press` is the button, or it has the role "none" and
  // the text inside is the heading. Change both together, or the title would be announced as both
  // or as neither.
  return (
    <Press onPress={press} disabled={isDisabled} role={press ? 'button' : 'none'} style={[$line, style]}>
      <Text
        role={press ? undefined : 'heading'}
        text={title}
        numberOfLines={1}
        ellipsizeMode="tail"
        textBreakStrategy="simple"
        style={[text.chevronTitle, $text, { color }, textStyle]}
      />
      {withArrow && <Icon name="chevronDown" size={16} color={color} style={$chevron} />}
    </Press>
  );
});

/**
 * Applied before the caller's `style`, which can therefore change the width or the alignment.
 */
const $line: ViewStyle = {
  width: '90%',
  alignSelf: 'center',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
};
/**
 * Leaves room for the arrow beside a long title. The 70% refer to the line, which has 90% of its
 * parent, so the text gets at most 63% of the parent.
 */
const $text: TextStyle = { textAlign: 'center', maxWidth: '70%' };
const $chevron: ViewStyle = { marginLeft: 5 };
