/*
 * Adapts the container and header of the stack sheets to bottom sheets by giving them default
 * colours and measures. Styles from the caller come after these defaults and win.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StackSheetContainer } from '../stackSheet/StackSheetContainer';
import { StackSheetHeader, type StackSheetHeaderProps } from '../stackSheet/StackSheetHeader';
import { useColours } from '../theme/useColours';

export function BottomSheetContainer({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const backgroundColor = useColours().card;
  return <StackSheetContainer style={[{ backgroundColor }, style]}>{children}</StackSheetContainer>;
}

/**
 * Both styles are taken out of `rest` to be merged: a `headerStyle` with height 60 replaces the 52
 * but keeps the padding of 0.
 */
export function BottomSheetHeader({ dividerStyle, headerStyle, ...rest }: StackSheetHeaderProps) {
  const { card, softLine } = useColours();
  return (
    <StackSheetHeader
      {...rest}
      headerStyle={[{ height: 52, paddingVertical: 0, backgroundColor: card }, headerStyle]}
      dividerStyle={[{ height: 1, backgroundColor: softLine }, dividerStyle]}
    />
  );
}
