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

/** The modes of all open screens and sheets that need another one than usual, the newest last. */
const held: { mode: AndroidSoftInputModes }[] = [];

function useInputMode(mode: AndroidSoftInputModes) {
  useEffect(() => {
    const own = { mode };
    held.push(own);
    KeyboardController.setInputMode(mode);
    return () => {
      held.splice(held.indexOf(own), 1);
      // The screen below may need its own mode again, as a thread does after a sheet has closed.
      KeyboardController.setInputMode(held.at(-1)?.mode ?? AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE);
    };
  }, [mode]);
}

/**
 * For sheets that move with the keyboard by themselves. The app's usual mode lets Android make the window smaller as well,
 * and the sheet would move twice as far. The mode used here no longer asks for that, but leaves the choice to Android.
 */
export const useKeyboardOverWindow = () => useInputMode(AndroidSoftInputModes.SOFT_INPUT_STATE_UNCHANGED);

/** For modal sheets. On Android the keyboard then moves the window up instead of making it smaller. */
export const useModalKeyboardAdjust = () => useInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
