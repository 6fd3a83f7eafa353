import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StackSheetContainer } from '../stackSheet/StackSheetContainer';
import { StackSheetHeader, type StackSheetHeaderProps } from '../stackSheet/StackSheetHeader';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

export function BottomSheetContainer({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark130, colors.greyscale.white);
  return <StackSheetContainer style={[{ backgroundColor }, style]}>{children}</StackSheetContainer>;
}

export function BottomSheetHeader({ dividerStyle, headerStyle, ...rest }: StackSheetHeaderProps) {
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.white);
  const line = adaptable(key, colors.lunar.dark230, colors.greyscale.grey930);
  return (
    <StackSheetHeader
      {...rest}
      headerStyle={[{ height: 52, paddingVertical: 0, backgroundColor }, headerStyle]}
      dividerStyle={[{ height: 1, backgroundColor: line }, dividerStyle]}
    />
  );
}
