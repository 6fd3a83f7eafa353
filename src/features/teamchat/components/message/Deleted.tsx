import { type StyleProp, View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { useColours } from '@/design/theme/useColours';

type Props = { size?: number; style?: StyleProp<ViewStyle> };

/** The icon of a deleted message, in place of the author's picture. */
export function Deleted({ size = 32, style }: Props) {
  const { hint, surface } = useColours();
  const $look: ViewStyle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: surface,
  };
  return (
    <View style={[$circle, $look, style]}>
      <icons.trash2 size={size / 2} color={hint} />
    </View>
  );
}

const $circle: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
