/*
 * Draws a grey name bar and three rows of a circle with a bar, in the shape that Handles gives a
 * found contact. It takes no props and reads no state.
 */
import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { colors } from '@/design/theme/colors';

/** The placeholder of a contact while a search loads. */
export const Loader = () => (
  <SkeletonContainer style={$box}>
    <View style={$name} />
    <SkeletonRepeater amount={3}>
      <View style={$row}>
        <View style={$circle} />
        <View style={$address} />
      </View>
    </SkeletonRepeater>
  </SkeletonContainer>
);

const $box: ViewStyle = { paddingHorizontal: 16, backgroundColor: colors.common.transparent };
const $name: ViewStyle = { width: '30%', height: 16, borderRadius: 4, marginVertical: 6 };
/**
 * The height and gap equal those of the row in OptionRow, so lines keep their distance when
 * results replace the placeholder.
 */
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 10, height: 40 };
/**
 * The radius is half of the width, which makes a circle.
 */
const $circle: ViewStyle = { width: 28, height: 28, borderRadius: 14 };
const $address: ViewStyle = { width: '45%', height: 14, borderRadius: 4 };
