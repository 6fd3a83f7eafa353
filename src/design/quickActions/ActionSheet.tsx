/*
 * Wraps its children in a bottom sheet that carries a label and keeps them clear of the screen's
 * lower edge.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useControlLabels } from '@/i18n/controlLabels';
import { BottomSheet } from '../sheet/BottomSheet';

/** A sheet of quick actions, as high as its content. */
export function ActionSheet({ children, label }: { children: ReactNode; label?: string }) {
  const labels = useControlLabels();
  const { bottom } = useSafeAreaInsets();
  // Pads by the larger value, not the sum: an inset of 0 gives 34, one of 48 gives 48.
  return (
    <BottomSheet label={label ?? labels.actions}>
      <BottomSheet.Container style={$container}>
        <View style={{ paddingBottom: Math.max(bottom, 34) }}>{children}</View>
      </BottomSheet.Container>
    </BottomSheet>
  );
}

const $container: ViewStyle = { height: 'auto' };
