import type { ComponentType, ReactElement } from 'react';
import type { ViewProps } from 'react-native';
import { KeyboardProvider as Provider, KeyboardStickyView as StickyView } from 'react-native-keyboard-controller';

export const KeyboardProvider: ComponentType<{ children: ReactElement }> = Provider;

type Props = ViewProps & {
  /** How far it stands off while the keyboard is closed and open. */
  offset?: { closed?: number; opened?: number };
};

/** Rises and sinks with the keyboard. */
export const KeyboardStickyView: ComponentType<Props> = StickyView;
