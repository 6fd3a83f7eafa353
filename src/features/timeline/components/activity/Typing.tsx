import { useEffect } from 'react';
import { View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useTypingUsers } from '@/core/store/typing/typing';
import { Avatar } from '@/design/people/Avatar';
import { $presets } from '@/design/text/presets';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { typography } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { getInitials } from '@/model/names';

/** Shows the members who are typing in the conversation. */
export const Typing = deepMemo(function Typing({ conversationId }: { conversationId: string }) {
  const members = useTypingUsers(conversationId);
  if (members.length === 0) return null;
  return (
    <View style={$column}>
      {members.map(({ userId, type, firstName, lastName, profilePicture }) => (
        <View key={userId} style={$row}>
          <Bubble isNote={type === 'NOTE'} />
          <Avatar
            size={26}
            url={profilePicture}
            initials={getInitials(firstName, lastName)}
            textStyle={$initials}
            style={$avatar}
          />
        </View>
      ))}
    </View>
  );
});

/** A bubble with moving dots, in the colour of a note or of a message. */
function Bubble({ isNote }: { isNote: boolean }) {
  const { key } = useTheme();
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withTiming(STEPS, { duration: STEPS * STEP, easing: Easing.linear }), -1));
  }, [progress]);

  const backgroundColor = isNote
    ? adaptable(key, colors.darkmode.note.light, colors.note.note)
    : adaptable(key, colors.primary.blue480, colors.primary.blue900);
  const color = isNote
    ? colors.darkmode.note.dark
    : adaptable(key, colors.primary.blue300, colors.lightmode.text.black);
  return (
    <View style={[$bubble, { backgroundColor }]}>
      {[0, 1, 2].map((index) => (
        <Dot key={index} index={index} progress={progress} color={color} />
      ))}
    </View>
  );
}

type DotProps = { index: number; progress: SharedValue<number>; color: string };

/** The dots light up one after another, then fade in the same order. */
function Dot({ index, progress, color }: DotProps) {
  const $shade = useAnimatedStyle(() => {
    const lit = Math.min(Math.max(progress.get() - index, 0), 1) - Math.min(Math.max(progress.get() - index - 3, 0), 1);
    return { opacity: 0.4 + 0.6 * lit };
  }, [index]);
  return <Animated.View style={[$dot, { backgroundColor: color }, $shade]} />;
}

const STEP = 150;
const STEPS = 6;

const $column: ViewStyle = { alignItems: 'flex-end', gap: 4, paddingTop: 10, paddingHorizontal: 10 };
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'flex-end', gap: 4 };
const $avatar: ViewStyle = { backgroundColor: colors.lunar.dark230 };
const $initials = { ...$presets['Text xxs'], fontWeight: typography.weights.medium };
const $bubble: ViewStyle = {
  width: 42,
  height: 28,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
  borderRadius: borders.lg,
  borderBottomRightRadius: 0,
};
const $dot: ViewStyle = { width: 5, height: 5, borderRadius: 2.5 };
