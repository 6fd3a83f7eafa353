import { type StyleProp, View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

type Props = { size?: number; style?: StyleProp<ViewStyle> };

/** Stands where the author's picture was. */
export function Deleted({ size = 32, style }: Props) {
  const { key } = useTheme();
  const $look: ViewStyle = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey930),
  };
  return (
    <View style={[$circle, $look, style]}>
      <icons.trash2 size={size / 2} color={adaptable(key, colors.lunar.dark740, colors.lightmode.text.grey)} />
    </View>
  );
}

const $circle: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
