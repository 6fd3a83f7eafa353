import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { colors } from '../theme/colors';

/** A cross on something that can be removed. It has no press handler; the element around it has. */
export function Close({ size = 18.5, style }: { size?: number; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[$circle, { width: size, height: size, borderRadius: size }, style]}>
      <Icon name="x" size={size * 0.65} color={colors.text.primary} strokeWidth={2.5} />
    </View>
  );
}

const $circle: ViewStyle = { backgroundColor: colors.lunar.dark500, alignItems: 'center', justifyContent: 'center' };
