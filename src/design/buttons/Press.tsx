import { Touchable } from 'react-native-gesture-handler';
import { LIST_MENU_ITEM_TOUCHABLE_OPACITY } from '../theme/constants';
import type { PressProps } from './Press.types';
import { withoutEvent } from './withoutEvent';

/**
 * Everything that takes a press. The gesture kit's touchable gives way to a scroll, a swipe row and a dragged sheet, and
 * works inside all of them.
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
  keepsFocus: _isSoOnPhones,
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
      accessible={!isHidden}
      accessibilityElementsHidden={isHidden}
      importantForAccessibility={isHidden ? 'no-hide-descendants' : 'auto'}
      role={role}
      accessibilityLabel={label}
      accessibilityState={{ checked, selected, expanded, disabled }}
    />
  );
}
