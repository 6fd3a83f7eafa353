/*
 * Wraps the shared menu row in a press area whose highlight is driven by a Reanimated shared
 * value. The press handlers move `pressed` between 0 and 1, the animated style turns that number
 * into a colour, and the inner view shows it over the card colour. Content and role come from the
 * same helpers as in `Menu`.
 */
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Press } from '../buttons/Press';
import { adaptableAsWorklet } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { $row, getRowRole, type MenuProps } from './Menu';
import { MenuRowContent } from './MenuRowContent';

/**
 * The press handlers are left out because the row needs both for its own fade.
 */
type QuickActionProps = Omit<MenuProps, 'chip' | 'onPressIn' | 'onPressOut'> & { disabled?: boolean; testID?: string };

/** A menu row for sheets. Its pressed background fades in without a render. */
export const QuickAction = deepMemo(function QuickAction({
  disabled,
  onPress,
  style,
  testID,
  ...content
}: QuickActionProps) {
  const { key, isDarkMode } = useTheme();
  const { card, ink } = useColours();
  const pressed = useSharedValue(0);
  // Runs on the UI thread and can only call worklets there, hence `adaptableAsWorklet` instead of
  // `adaptable`.
  const $pressed = useAnimatedStyle(() => {
    const range = ['rgba(0,0,0,0)', adaptableAsWorklet(key, colors.lunar.dark230, colors.greyscale.grey950)];
    // Between transparent black and a light grey there are dark greys. A high gamma skips them.
    const options = isDarkMode ? undefined : { gamma: 10 };
    return { backgroundColor: interpolateColor(pressed.get(), [0, 1], range, 'RGB', options) };
  });
  // `$pressed` comes after `style`, so a background passed in `style` does not show.
  return (
    <Press
      feedback="dim"
      disabled={disabled}
      onPress={onPress}
      onPressIn={() => pressed.set(withTiming(1, { duration: 100 }))}
      onPressOut={() => pressed.set(withTiming(0, { duration: 100 }))}
      testID={testID}
      {...getRowRole(content)}
      style={{ backgroundColor: card }}
    >
      <Animated.View style={[$row, style, $pressed]}>
        <MenuRowContent {...content} iconSize={22} iconGap={8} iconColor={ink} chevronColor={colors.lunar.dark500} />
      </Animated.View>
    </Press>
  );
});
