import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { BottomSheet } from '../sheet/BottomSheet';

/** The sheet of both quick-action routes: as high as its content. */
export function ActionSheet({ children, label }: { children: ReactNode; label?: string }) {
  return (
    <BottomSheet label={label}>
      <BottomSheet.Container style={$container}>
        <View style={$end}>{children}</View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

const $container: ViewStyle = { height: 'auto' };
const $end: ViewStyle = { paddingBottom: 34 };
