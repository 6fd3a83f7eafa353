import { type StyleProp, View, type ViewStyle } from 'react-native';
import { isShare } from '@/core/session/shareMode';
import { Icon } from '@/design/icons/Icon';
import { colors } from '@/design/theme/colors';

/** Warns that the customer can be answered for less than another hour. */
export function ExpiredClock({ isVisible = false, style }: { isVisible?: boolean; style?: StyleProp<ViewStyle> }) {
  if (!isVisible || isShare) return null;
  return (
    <View testID="EXPIRED_CLOCK" style={[$circle, style]}>
      <Icon name="clock" size={12} strokeWidth={2.5} color={colors.text.primary} />
    </View>
  );
}

const $circle: ViewStyle = {
  width: 16,
  height: 16,
  borderRadius: 8,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.common.error,
};
