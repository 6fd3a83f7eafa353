import { View, type ViewStyle } from 'react-native';
import { Picture } from '@/design/images/Picture';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import type { ReviewType } from '@/model/review';
import { getReviewIcon } from '../../logic/reviewRules';

/** The logo of the portal on which a review was written. */
export const Logo = deepMemo(function Logo({ type, size = 32 }: { type?: ReviewType; size?: number }) {
  const source = getReviewIcon(type);
  const backgroundColor = adaptable(useTheme().key, colors.lunar.dark150, colors.greyscale.grey950);
  const $size = { width: size, height: size };
  return (
    <View style={[$circle, $size, { borderRadius: size / 2, backgroundColor }]}>
      {source && <Picture source={source} contentFit="contain" cachePolicy="none" style={$size} />}
    </View>
  );
});

const $circle: ViewStyle = { overflow: 'hidden' };
