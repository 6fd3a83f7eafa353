/*
 * Draws grey shapes in place of the icon, the name and the info line while the header has no data.
 * `style` comes last and so can override the row's own layout.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';

/** The placeholder of the header's icon and texts. */
export function Loader({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <SkeletonContainer style={[$row, style]}>
      <View style={$icon} />
      <View style={$texts}>
        <View style={$name} />
        <View style={$info} />
      </View>
    </SkeletonContainer>
  );
}

const $row: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  backgroundColor: 'transparent',
};
const $icon: ViewStyle = { width: 32, height: 32, borderRadius: 16 };
/**
 * Limits the bars to 180: the name bar fills this width, and the info bar takes 60 % of it, at
 * most 108.
 */
const $texts: ViewStyle = { flex: 1, maxWidth: 180, gap: 6 };
const $name: ViewStyle = { height: 12, borderRadius: 6 };
const $info: ViewStyle = { height: 10, borderRadius: 5, width: '60%' };
