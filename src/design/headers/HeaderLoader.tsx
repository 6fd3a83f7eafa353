import { View, type ViewStyle } from 'react-native';
import { SkeletonContainer } from '../shared/SkeletonContainer';

/** The placeholder of a chat's picture and name in a header, and of the line below the name if `hasInfo` is set. */
export const HeaderLoader = ({ hasInfo = false }: { hasInfo?: boolean }) => (
  <SkeletonContainer style={$row}>
    <View style={$icon} />
    <View style={$texts}>
      <View style={$name} />
      {hasInfo && <View style={$info} />}
    </View>
  </SkeletonContainer>
);

const $row: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  backgroundColor: 'transparent',
};
const $icon: ViewStyle = { width: 32, height: 32, borderRadius: 16 };
const $texts: ViewStyle = { flex: 1, maxWidth: 180, gap: 6 };
const $name: ViewStyle = { height: 12, borderRadius: 6 };
const $info: ViewStyle = { height: 10, borderRadius: 5, width: '60%' };
