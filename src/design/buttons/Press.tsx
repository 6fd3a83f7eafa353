import { Touchable } from 'react-native-gesture-handler';
import { LIST_MENU_ITEM_TOUCHABLE_OPACITY } from '../theme/constants';
import type { PressProps } from './Press.types';
import { withoutEvent } from './withoutEvent';

/**
 * The base of everything that can be pressed. Unlike React Native's own component, the gesture library's touchable also
 * works in lists, swipeable rows and sheets, and gives way to their gestures.
 */
export function Press({
  feedback = 'none',
  activeScale = 0.95,
  role = 'button',
  label,
  checked,
  selected,
  expanded,
  isHidden = false,
  disabled,
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  keepsFocus: _, // On phones a press never takes the focus from a text field.
  ...rest
}: PressProps) {
  return (
    <Touchable
      {...rest}
      disabled={disabled}
      onPress={withoutEvent(onPress)}
      onPressIn={withoutEvent(onPressIn)}
      onPressOut={withoutEvent(onPressOut)}
      onLongPress={withoutEvent(onLongPress)}
      activeOpacity={feedback === 'dim' ? LIST_MENU_ITEM_TOUCHABLE_OPACITY : 1}
      activeScale={feedback === 'shrink' ? activeScale : 1}
      // On iOS, screen readers cannot reach the controls inside an accessible element, such as the play button of a voice
      // message.
      accessible={!isHidden && role !== 'none'}
      accessibilityElementsHidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
      role={role}
      accessibilityLabel={label}
      accessibilityState={{ checked, selected, expanded, disabled }}
    />
  );
}
