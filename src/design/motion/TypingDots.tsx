import type { ColorValue } from 'react-native';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';
import { Motion } from './Motion';

/** In ms. Each blink takes six steps. */
const STEP = 150;
const FAINT = { opacity: 0.45 };
const LIT = { opacity: 1 };

const blinks = [0, 1, 2].map((index) => {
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

/** Three dots for somebody who is typing. They light up one after another, then fade in the same order. */
export function TypingDots({ size, color: backgroundColor }: { size: number; color: ColorValue }) {
  const $dot = { width: size, height: size, borderRadius: size / 2, backgroundColor };
  return blinks.map(($blink, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the three dots never change places
    <Motion key={index} style={[$dot, $blink]} />
  ));
}
