/*
 * Draws a round portal logo, looked up by review type. The circle is drawn for every type, so
 * cards keep their alignment even where no logo is known.
 */
import { View, type ViewStyle } from 'react-native';
import { Picture } from '@/design/images/Picture';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import type { ReviewType } from '@/model/review';
import { getReviewIcon } from '../../logic/reviewRules';

/** The logo of the portal on which a review was written. */
export const Logo = deepMemo(function Logo({ type }: { type: ReviewType }) {
  // The table of logos is partial, so this can be undefined; then just the coloured circle
  // remains.
  const source = getReviewIcon(type);
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark150, colors.greyscale.grey950);
  return (
    <View style={[$circle, { backgroundColor }]}>
      {source && <Picture source={source} contentFit="contain" cachePolicy="none" style={$size} />}
    </View>
  );
});

const $size = { width: 32, height: 32 };
/**
 * `overflow` cuts the corners of the square picture to the circle, whose radius is half of 32.
 */
const $circle: ViewStyle = { ...$size, borderRadius: 16, overflow: 'hidden' };
