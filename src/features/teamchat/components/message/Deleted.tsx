import { View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { useColours } from '@/design/theme/useColours';

const SIZE = 32;

/** The icon of a deleted message, in place of the author's picture. */
export function Deleted() {
  const { hint, surface } = useColours();
  return (
    <View style={[$circle, { backgroundColor: surface }]}>
      <icons.trash2 size={SIZE * 0.75} color={hint} />
    </View>
  );
}

const $circle: ViewStyle = {
  width: SIZE,
  height: SIZE,
  borderRadius: SIZE / 2,
  alignItems: 'center',
  justifyContent: 'center',
};
