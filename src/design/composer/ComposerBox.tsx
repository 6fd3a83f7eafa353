import type { ComponentRef, ReactNode, Ref } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '../theme/useColours';

/** Keeps clear of the gesture bar. */
export const getBottomSpace = (bottom: number, platform: string) =>
  platform === 'ios' ? bottom || 20 : Math.min(bottom, 20);

type Props = { children: ReactNode; ref?: Ref<ComponentRef<typeof View>>; isHighlighted?: boolean; isNote?: boolean };

/** The outline that all composers of a conversation share. */
export function ComposerBox({ children, ref, isHighlighted, isNote = false }: Props) {
  const { ground, line } = useColours();
  // In the dark theme too: nobody may take a note for a message.
  const backgroundColor = isNote ? colors.note.note : ground;
  const paddingBottom = getBottomSpace(useSafeAreaInsets().bottom, Platform.OS);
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

/** The row of buttons at its end. */
export const $actions: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.md,
  minHeight: 40,
  paddingHorizontal: spacing.sm,
};
const $box: ViewStyle = { width: '100%', minHeight: 82, borderTopWidth: StyleSheet.hairlineWidth };
/** The keyboard's edge and that of the screen are not always the box's own: nothing shines through between them. */
const $below: ViewStyle = { position: 'absolute', top: '100%', left: 0, right: 0, height: 40 };
const $highlighted: ViewStyle = { boxShadow: `inset 0 0 0 2px ${colors.common.primary}` };
