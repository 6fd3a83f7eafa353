/*
 * Draws grey shapes in the layout of a list row: a square on the left and two text bars beside it.
 * It has no state and takes no props.
 */
import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';
import { borders } from '@/design/theme/borders';

/** The placeholder of an attachment while the list loads. */
export const Loader = () => (
  <SkeletonContainer style={$row}>
    <View style={$line}>
      <View style={$square} />
      <View style={$texts}>
        <View style={$title} />
        <View style={$type} />
      </View>
    </View>
  </SkeletonContainer>
);

/**
 * The padding of 14 above and below leaves 32 of the 60, which is the height of the square. The
 * two bars fill the same 32: 14 + 4 + 14.
 */
const $row: ViewStyle = { height: 60, paddingVertical: 14, paddingHorizontal: 16, borderRadius: borders.stack };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 14 };
const $square: ViewStyle = { width: 32, height: 32, borderRadius: borders.sm };
const $texts: ViewStyle = { flex: 1, gap: 4 };
const $title: ViewStyle = { width: '65%', height: 14, borderRadius: 4 };
const $type: ViewStyle = { width: '30%', height: 14, borderRadius: 4 };
