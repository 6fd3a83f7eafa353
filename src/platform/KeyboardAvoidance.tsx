import type { ComponentType, ReactElement } from 'react';
import type { ScrollViewProps, ViewProps } from 'react-native';
import {
  KeyboardAwareScrollView as AwareScrollView,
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
