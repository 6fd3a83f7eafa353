import { View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { colors } from '@/design/theme/colors';

/** Warns that the customer can be answered for less than another hour. Lies over the corner of the channel's icon. */
export const ExpiredClock = () => (
  <View testID="EXPIRED_CLOCK" style={$circle}>
    <Icon name="clock" size={12} strokeWidth={2.5} color={colors.text.primary} />
  </View>
);

const $circle: ViewStyle = {
  position: 'absolute',
  right: -2,
  bottom: -2,
  width: 16,
  height: 16,
  borderRadius: 8,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.common.error,
};
