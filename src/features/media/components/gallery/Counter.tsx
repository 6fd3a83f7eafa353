/*
 * Draws a small badge in the top right corner of its parent. A count of 0 stands for a photo that
 * is not selected and gives the ring; any other count is written on a gradient.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { ATTACHMENTS_SELECTOR_GRADIENT } from '@/design/theme/gradients';
import { SELECTION_SLOPE } from './selectionSlope';

/** The number of the photo in the selection, or an empty ring. */
export function Counter({ count }: { count: number }) {
  if (count === 0) return <View style={[$circle, $ring]} />;
  return (
    <LinearGradient colors={ATTACHMENTS_SELECTOR_GRADIENT} {...SELECTION_SLOPE} style={$circle}>
      <Text text={`${count}`} preset="Text xs" weight="semiBold" color={colors.text.primary} style={$number} />
    </LinearGradient>
  );
}

const SIZE = 20;
/**
 * Positioned absolutely, so it takes no space in the parent. Half of `SIZE` as the radius makes a
 * circle, and the clipping keeps the gradient inside it.
 */
const $circle: ViewStyle = {
  position: 'absolute',
  top: 6,
  right: 6,
  width: SIZE,
  height: SIZE,
  borderRadius: SIZE / 2,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
};
const $ring: ViewStyle = { borderWidth: 1.5, borderColor: colors.text.primary, backgroundColor: 'rgba(13,14,17,0.25)' };
/**
 * A line as high as the badge centres the number vertically. Tabular digits have equal widths, so
 * the number does not shift when it changes from 1 to 2.
 */
const $number: TextStyle = { lineHeight: SIZE, fontVariant: ['tabular-nums'] };
