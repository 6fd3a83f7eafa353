import type { ComponentRef, ReactNode, Ref } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../theme/colors';
import { spacing } from '../theme/spacing';
import { useColours } from '../theme/useColours';

/** The space below the composer, which keeps it above the phone's gesture bar. */
const getBottomSpace = (inset: number, isAtEdge: boolean) =>
  Platform.OS === 'ios' || (Platform.OS === 'android' && isAtEdge) ? inset || 20 : Math.min(inset, 20);

type Props = {
  children: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
  isHighlighted?: boolean;
  isNote?: boolean;
  /** For screens without `useKeyboardStickyViewOffset`, which keeps the composer above Android's navigation bar. */
  isAtEdge?: boolean;
};

/** The frame of all composers. */
export function ComposerBox({ children, ref, isHighlighted, isNote = false, isAtEdge = false }: Props) {
  const { ground, line } = useColours();
  // The same colour in both themes, so that nobody mistakes a note for a message to the customer.
  const backgroundColor = isNote ? colors.note.note : ground;
  const paddingBottom = getBottomSpace(useSafeAreaInsets().bottom, isAtEdge);
  return (
    <View
      ref={ref}
      testID="COMPOSER"
      style={[
        $box,
        {
          paddingBottom,
          backgroundColor,
          borderTopColor: isNote ? colors.note.dark : line,
        },
        isHighlighted && $highlighted,
      ]}
    >
      <View style={[$below, { backgroundColor }]} />
      {children}
    </View>
  );
}

/** The row of buttons below the text field. */
export const $actions: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.md,
  minHeight: 40,
  paddingHorizontal: spacing.sm,
};
const $box: ViewStyle = { width: '100%', minHeight: 82, borderTopWidth: StyleSheet.hairlineWidth };
/** Covers the gap that can appear between the composer and the keyboard or the screen's edge. */
const $below: ViewStyle = { position: 'absolute', top: '100%', left: 0, right: 0, height: 40 };
const $highlighted: ViewStyle = { boxShadow: `inset 0 0 0 2px ${colors.common.primary}` };
