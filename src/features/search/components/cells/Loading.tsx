import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '@/design/shared/SkeletonContainer';

/** The placeholder of a result while the search runs. */
export const Loading = () => (
  <SkeletonContainer style={$row}>
    <View style={$avatar} />
    <View style={$texts}>
      <View style={$name} />
      <View style={$line} />
    </View>
  </SkeletonContainer>
);

const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 56,
  gap: 12,
  paddingHorizontal: 8,
  backgroundColor: 'transparent',
};
const $avatar: ViewStyle = { width: 32, height: 32, borderRadius: 16 };
const $texts: ViewStyle = { flex: 1, gap: 6 };
const $name: ViewStyle = { width: '40%', height: 16, borderRadius: 4 };
const $line: ViewStyle = { width: '75%', height: 14, borderRadius: 4 };
