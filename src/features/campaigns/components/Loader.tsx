/*
 * Draws a card of fixed height with three bars for text and, below them, a disc and a short bar in
 * place of the avatar and the name.
 */
import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';
import { borders } from '@/design/theme/borders';

/** The placeholder of a campaign while the list loads. */
export const Loader = () => (
  <SkeletonContainer style={$card}>
    <View style={[$bar, { width: '65%', height: 20 }]} />
    <View style={[$bar, { width: '85%', marginTop: 17 }]} />
    <View style={[$bar, { width: '55%', marginTop: 6 }]} />
    <View style={$row}>
      <View style={$disc} />
      <View style={[$bar, { width: '35%' }]} />
    </View>
  </SkeletonContainer>
);

/**
 * The content fits with 4 to spare: 28 of padding, 20 + 31 + 20 for the bars and 48 for the row
 * make 147. The height is also close to the `estimatedItemSize` of 150 in SelectCampaign.
 */
const $card: ViewStyle = { height: 151, padding: 14, borderRadius: borders.md };
const $bar: ViewStyle = { height: 14, borderRadius: 4 };
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 28 };
/**
 * As large as the avatar in Creator. A radius of half the side makes it a circle.
 */
const $disc: ViewStyle = { width: 20, height: 20, borderRadius: 10 };
