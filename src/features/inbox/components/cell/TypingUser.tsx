import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';
import { Motion } from '@/design/motion/Motion';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import { shorten } from '@/model/names';
import { Message } from './Message';

type Props = { name: string; type: 'message' | 'note'; style: StyleProp<TextStyle> };

/** The most characters of the name that leave room for the rest of the text. */
const LENGTHS = { message: 25, note: 15 };

export function TypingUser({ name, type, style }: Props) {
  const { t } = useLocalization();
  const { hint } = useColours();
  const color = StyleSheet.flatten(style)?.color ?? hint;
  return (
    <View style={$row}>
      <View style={$text}>
        <Message title={t.inbox.typingUsers.title(shorten(name, LENGTHS[type]), type)} style={style} />
      </View>
      {dots.map(($blink, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the three dots never change places
        <Motion key={index} style={[$dot, { backgroundColor: color }, $blink]} />
      ))}
    </View>
  );
}

const STEP = 150;
const FAINT = { opacity: 0.45 };
const LIT = { opacity: 1 };

/** The dots light up one after another, then fade in the same order. */
const dots = [0, 1, 2].map((index) => {
  const at = (steps: number) => `${(steps / 6) * 100}%`;
  const keyframes = {
    '0%': FAINT,
    [at(index)]: FAINT,
    [at(index + 1)]: LIT,
    [at(index + 3)]: LIT,
    [at(index + 4)]: FAINT,
    '100%': FAINT,
  } as CSSAnimationKeyframes;
  return { animationName: keyframes, animationDuration: 6 * STEP, animationIterationCount: 'infinite' as const };
});

const $row: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2 };
const $text: ViewStyle = { flexShrink: 1, marginRight: 2 };
const $dot: ViewStyle = { width: 3, height: 3, borderRadius: 1.5, top: 4 };
