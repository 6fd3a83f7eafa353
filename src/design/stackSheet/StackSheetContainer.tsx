import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { STACK_MODAL_BORDERS } from '../theme/constants';
import { useTheme } from '../theme/useTheme';

export function StackSheetContainer({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark60, colors.greyscale.white);
  return <View style={[$container, { backgroundColor }, style]}>{children}</View>;
}

const $container: ViewStyle = { ...STACK_MODAL_BORDERS, overflow: 'hidden', height: '100%' };
