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
  /** How far it stands off while the keyboard is closed and open. */
  offset?: { closed?: number; opened?: number };
};

/** Rises and sinks with the keyboard. */
export const KeyboardStickyView: ComponentType<Props> = StickyView;

/** Keeps the field that has the focus so far above the keyboard. */
export const KeyboardAwareScrollView: ComponentType<ScrollViewProps & { bottomOffset?: number }> = AwareScrollView;

/** For a sheet that follows the keyboard itself: Android's window would make room for it a second time. */
export function useKeyboardOverWindow() {
  useEffect(() => {
    KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_STATE_UNCHANGED);
    return () => KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE);
  }, []);
}
