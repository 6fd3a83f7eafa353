/*
 * Wraps its children in a box and lays a labelled remove button over the top right corner. A press
 * only calls `onDismiss`; taking the item away is left to the caller.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { Press } from '../buttons/Press';
import { Close } from '../shared/Close';
import { BIG_HIT_SLOP } from '../theme/constants';

type Props = { children: ReactNode; onDismiss?: () => void };

/** Shows a chosen file with a button that removes it. */
export function Dismissible({ children, onDismiss }: Props) {
  const labels = useControlLabels();
  return (
    <View style={$item}>
      {children}
      <Press label={labels.remove} onPress={onDismiss} hitSlop={BIG_HIT_SLOP} keepsFocus style={$corner}>
        <Close size={17} />
      </Press>
    </View>
  );
}

const $item: ViewStyle = { marginRight: 15 };
/**
 * The negative offsets push the button 4.5 points past the corner, and `zIndex` keeps it above the
 * children.
 */
const $corner: ViewStyle = { position: 'absolute', top: -4.5, right: -4.5, zIndex: 1 };
