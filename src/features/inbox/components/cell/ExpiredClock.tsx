import { View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { ZoomEntrance } from '@/design/motion/ZoomEntrance';
import { colors } from '@/design/theme/colors';

/** Warns that the customer can be answered for less than another hour. Lies over the corner of the channel's icon. */
export const ExpiredClock = ({ isVisible }: { isVisible: boolean }) => (
  <View style={$corner}>
    {isVisible && (
      <ZoomEntrance>
        <View testID="EXPIRED_CLOCK" style={$circle}>
          <Icon name="clock" size={15} strokeWidth={2.5} color={colors.text.primary} />
        </View>
      </ZoomEntrance>
    )}
  </View>
);

const SIZE = 16;
/** Keeps its size without the clock, which would otherwise jump aside while it zooms out. */
const $corner: ViewStyle = { position: 'absolute', right: -2, bottom: -2, width: SIZE, height: SIZE };
const $circle: ViewStyle = {
  height: SIZE,
  borderRadius: SIZE / 2,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.common.error,
};
