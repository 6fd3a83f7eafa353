import type { ComponentType, ReactElement } from 'react';
import { ScrollView, type ScrollViewProps, View, type ViewProps } from 'react-native';

export const KeyboardProvider: ComponentType<{ children: ReactElement }> = ({ children }) => children;

type Props = ViewProps & { offset?: { closed?: number } };

/** The browser itself moves the focused field above the keyboard, so only the offset for the closed one matters. */
export const KeyboardStickyView: ComponentType<Props> = ({ offset, style, ...rest }) => (
  <View {...rest} style={[style, offset?.closed ? { transform: [{ translateY: offset.closed }] } : null]} />
);

/** Browsers themselves scroll to the focused field. */
export const KeyboardAwareScrollView: ComponentType<ScrollViewProps & { bottomOffset?: number }> = ({
  bottomOffset: _,
  ...rest
}) => <ScrollView {...rest} />;

// Only Android makes the window smaller for the keyboard.
export function useKeyboardOverWindow() {}
export function useModalKeyboardAdjust() {}
