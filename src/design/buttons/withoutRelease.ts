import type { GestureResponderEvent } from 'react-native';

const TOUCH_ENDS = ['touchend', 'touchcancel'];

/**
 * For `onLongPress` in the browser, where a finger presses what lies under it when it is lifted: that would be an entry of
 * the menu that has just opened. If the system has cancelled the touch, the next `touchend` belongs to a new press, which
 * counts.
 */
export const withoutRelease = (onLongPress: () => void) => (press: GestureResponderEvent) => {
  // Only events of a browser have a type.
  if ('type' in press.nativeEvent && press.nativeEvent.type === 'touchstart') {
    const end = (event: Event) => {
      if (event.type === 'touchend') event.preventDefault();
      for (const type of TOUCH_ENDS) window.removeEventListener(type, end, true);
    };
    for (const type of TOUCH_ENDS) window.addEventListener(type, end, { capture: true, passive: false });
  }
  onLongPress();
};
