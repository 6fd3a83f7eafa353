/*
 * Fills a card of fixed height with three text bars, the last one shorter, and a small bar at the
 * lower right where the sender line would be.
 */
import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';
import { borders } from '@/design/theme/borders';

/** The placeholder of a note while the list loads. */
export function Loader() {
  return (
    <SkeletonContainer style={$card}>
      <View style={$bar} />
      <View style={$bar} />
      <View style={[$bar, { width: '70%' }]} />
      <View style={[$bar, $name]} />
    </SkeletonContainer>
  );
}

const $card: ViewStyle = { height: 159, padding: 16, gap: 8, borderRadius: borders.stack };
const $bar: ViewStyle = { width: '100%', height: 14, borderRadius: 4 };
/**
 * Listed after $bar, so its width of 30% wins. The margin adds to the card's gap: 32 + 8 leaves 40
 * above it.
 */
const $name: ViewStyle = { width: '30%', marginTop: 32, alignSelf: 'flex-end' };
