import { useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Press } from '../buttons/Press';
import { adaptableAsWorklet } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useTheme } from '../theme/useTheme';

type Props = {
  value?: boolean;
  /**
   * Called with the opposite of `value`. The switch moves when the parent component passes the new value. Without
   * `onPress` the switch is pale and cannot be pressed.
   */
  onPress?: (value: boolean) => void;
  label?: string;
};

const SPRING = { mass: 1, damping: 15, stiffness: 120, overshootClamping: false };
/** The position of the knob when it is on, one point from the inner edge. */
const ON = 17;
/** The position at that edge, where the colour would be complete. */
const TRAVEL = 18;

export const Toggle = deepMemo(function Toggle({ value = false, onPress, label }: Props) {
  const { key } = useTheme();
  const offset = useSharedValue(0);
  useEffect(() => {
    offset.set(withSpring(value ? ON : 0, SPRING));
  }, [value, offset]);
  const $fill = useAnimatedStyle(() => {
    const off = adaptableAsWorklet(key, colors.lunar.dark500, colors.greyscale.grey710);
    return { backgroundColor: interpolateColor(offset.get(), [0, TRAVEL], [off, colors.success.default]) };
  });
  const $place = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <Press
      role="switch"
      checked={value}
      label={label}
      disabled={!onPress}
      onPress={() => onPress?.(!value)}
      hitSlop={MEDIUM_HIT_SLOP}
      style={!onPress && $disabled}
    >
      <Animated.View style={[$track, $fill]}>
        <Animated.View style={[$knob, $place]} />
      </Animated.View>
    </Press>
  );
});

const $disabled: ViewStyle = { opacity: 0.4 };
const $track: ViewStyle = { width: 44, padding: 3.5, borderRadius: 15 };
const $knob: ViewStyle = {
  width: 19,
  height: 19,
  borderRadius: 10,
  backgroundColor: colors.text.primary,
  boxShadow: '0px 2px 2.62px rgba(0, 0, 0, 0.23)',
};
