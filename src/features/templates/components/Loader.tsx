import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';

/** The placeholder of the preview while the platform fills in the customer's data. */
export const Loader = () => (
  <SkeletonContainer style={$area}>
    <View style={$title} />
    <View style={$block} />
  </SkeletonContainer>
);

const $area: ViewStyle = { backgroundColor: colors.common.transparent, gap: 8 };
const $title: ViewStyle = { width: 90, height: 18, borderRadius: borders.sm };
const $block: ViewStyle = { width: '100%', height: 200, borderRadius: borders.base };
