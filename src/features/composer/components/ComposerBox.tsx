import type { ComponentRef, ReactNode, Ref } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** Keeps clear of the gesture bar. */
export const getBottomSpace = (bottom: number, platform: string) =>
  platform === 'ios' ? bottom || 20 : Math.min(bottom, 20);

type Props = { children: ReactNode; ref?: Ref<ComponentRef<typeof View>>; isHighlighted?: boolean };

/** The outline that all composers of a conversation share. */
export function ComposerBox({ children, ref, isHighlighted }: Props) {
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.lunar.dark60, colors.greyscale.white);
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
          borderTopColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey910),
        },
        isHighlighted && $highlighted,
      ]}
    >
      <View style={[$below, { backgroundColor }]} />
      {children}
    </View>
  );
}

const $box: ViewStyle = { width: '100%', minHeight: 82, borderTopWidth: StyleSheet.hairlineWidth };
/** The keyboard's edge and that of the screen are not always the box's own: nothing shines through between them. */
const $below: ViewStyle = { position: 'absolute', top: '100%', left: 0, right: 0, height: 40 };
const $highlighted: ViewStyle = { boxShadow: `inset 0 0 0 2px ${colors.common.primary}` };
