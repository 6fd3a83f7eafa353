/*
 * Draws grey shapes in the layout of a review card: a circle for the logo and three bars for the
 * texts.
 */
import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';
import { borders } from '@/design/theme/borders';

/** The placeholder of a review while the list loads. */
export const ReviewCardSkeleton = () => (
  <SkeletonContainer style={$card}>
    <View style={$logo} />
    <View style={$bars}>
      <View style={$bar} />
      <View style={[$bar, { width: '30%' }]} />
      <View style={$bar} />
    </View>
  </SkeletonContainer>
);

/**
 * Gap, side margins, padding and radius equal those of the frame in `ReviewCell`, so little moves
 * when the real card replaces this one. Keep them in step.
 */
const $card: ViewStyle = {
  flexDirection: 'row',
  gap: 12,
  marginHorizontal: 16,
  padding: 12,
  borderRadius: borders.stack,
};
const $logo: ViewStyle = { width: 32, height: 32, borderRadius: 16 };
const $bars: ViewStyle = { flex: 1, gap: 8 };
const $bar: ViewStyle = { width: '65%', height: 14, borderRadius: borders.sm };
