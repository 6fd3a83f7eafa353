/*
 * Fills the height of its parent with the theme's ground colour and clips children at its edges.
 * The caller's style comes last and can override this.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { STACK_MODAL_BORDERS } from '../theme/constants';
import { useColours } from '../theme/useColours';

export function StackSheetContainer({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const backgroundColor = useColours().ground;
  return <View style={[$container, { backgroundColor }, style]}>{children}</View>;
}

const $container: ViewStyle = { ...STACK_MODAL_BORDERS, overflow: 'hidden', height: '100%' };
