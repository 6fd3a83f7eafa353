import { type ComponentType, type ReactElement, useEffect } from 'react';
import type { ScrollViewProps, ViewProps } from 'react-native';
import {
  AndroidSoftInputModes,
  KeyboardAwareScrollView as AwareScrollView,
  KeyboardController,
  KeyboardProvider as Provider,
  KeyboardStickyView as StickyView,
} from 'react-native-keyboard-controller';

export const KeyboardProvider: ComponentType<{ children: ReactElement }> = Provider;

type Props = ViewProps & {
  /** Vertical offsets while the keyboard is closed and open. */
  offset?: { closed?: number; opened?: number };
};

// Not simply `= StickyView` and `= AwareScrollView`: phones would then load these views before the first screen, which
// shows neither.

/** Stays above the keyboard while it opens and closes. */
export const KeyboardStickyView: ComponentType<Props> = (props) => <StickyView {...props} />;

/** Scrolls so that the focused field stays `bottomOffset` above the keyboard. */
export const KeyboardAwareScrollView: ComponentType<ScrollViewProps & { bottomOffset?: number }> = (props) => (
  <AwareScrollView {...props} />
);

/**
 * For sheets that move with the keyboard by themselves. The app's usual mode lets Android make the window smaller as well,
 * and the sheet would move twice as far. The mode used here no longer asks for that, but leaves the choice to Android.
 */
export function useKeyboardOverWindow() {
  useEffect(() => {
    KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_STATE_UNCHANGED);
    return () => KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE);
  }, []);
}
