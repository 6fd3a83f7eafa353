import { useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { useNotificationsSubscriptionRefresh } from '../hooks/useNotificationsSubscriptionRefresh';

/** The button for users who get no notifications: registers the phone again. */
export function RenewNotificationSubscription() {
  const { key } = useTheme();
  const { ink, softLine } = useColours();
  const { t } = useLocalization();
  const { refresh, isLoading } = useNotificationsSubscriptionRefresh();
  return (
    <Press feedback="dim" disabled={isLoading} onPress={refresh} style={$row}>
      <Text
        text={t.notifications.subscription.renew()}
        numberOfLines={1}
        color={ink}
        style={[text.privacyActionTitle, $title]}
      />
      <View style={[$disc, { backgroundColor: softLine }]}>
        <TurningIcon isTurning={isLoading} color={adaptable(key, colors.text.primary, colors.greyscale.grey360)} />
      </View>
    </Press>
  );
}

/** The time for one turn, in ms. */
const TURN = 1500;

/**
 * Spins while `isTurning`, then finishes the last turn, so that the icon always stops upright. If less than half a turn
 * is left, it makes another one, because the end would look abrupt.
 */
function TurningIcon({ isTurning, color }: { isTurning: boolean; color: string }) {
  const turns = useSharedValue(0);
  useEffect(() => {
    if (!isTurning) return;
    turns.set(0);
    turns.set(withRepeat(withTiming(1, { duration: TURN, easing: Easing.linear }), -1));
    return () => {
      cancelAnimation(turns);
      const isHalfDone = turns.get() > 0.5;
      turns.set(withTiming(isHalfDone ? 2 : 1));
    };
  }, [isTurning, turns]);
  // Mirrored: the arrow and the turn both go counter-clockwise.
  const $turned = useAnimatedStyle(() => ({ transform: [{ scaleX: -1 }, { rotate: `${turns.get() * 360}deg` }] }));
  return (
    <Animated.View style={$turned}>
      <icons.rotateCw size={16} color={color} />
    </Animated.View>
  );
}

const $row: ViewStyle = {
  width: '100%',
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  paddingHorizontal: 16,
};
const $title = { flex: 1 };
const $disc: ViewStyle = { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' };
