/*
 * Shows a round button over the timeline that fades and rises into place when it becomes visible.
 * It stays mounted while hidden, which lets it animate in both directions; touches and its hidden
 * state are switched separately from the opacity.
 */
import type { ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useControlLabels } from '@/i18n/controlLabels';

type Props = { isVisible: boolean; onPress: () => void };

/** The button that scrolls to the newest entry. */
export function ScrollToEnd({ isVisible, onPress }: Props) {
  const labels = useControlLabels();
  // Opacity takes 250 ms and the rise from 0 to 12 takes 300 ms, so the button is fully opaque
  // shortly before it stops moving.
  const $rise = useAnimatedStyle(
    () => ({
      opacity: withTiming(isVisible ? 1 : 0, { duration: 250 }),
      bottom: withTiming(isVisible ? 12 : 0, { duration: 300 }),
    }),
    [isVisible],
  );
  return (
    // While hidden it must not block touches on the messages below it.
    <Animated.View style={[$place, { pointerEvents: isVisible ? 'auto' : 'none' }, $rise]}>
      <Press
        feedback="shrink"
        label={labels.toNewest}
        isHidden={!isVisible}
        onPress={onPress}
        style={$button}
        testID="SCROLL_TO_END"
      >
        <icons.chevronDown size={24} color={colors.text.primary} />
      </Press>
    </Animated.View>
  );
}

/**
 * The bottom offset is missing here because the animated style supplies it.
 */
const $place: ViewStyle = { position: 'absolute', right: 12, zIndex: 2 };
const $button: ViewStyle = {
  width: 40,
  height: 40,
  borderRadius: borders.massive,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.lunar.dark230,
};
