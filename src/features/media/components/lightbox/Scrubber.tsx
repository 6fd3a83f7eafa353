/*
 * Turns touches on the video's track into a part from 0 to 1. The gesture writes `part` directly,
 * so the fill and the knob follow the finger without a render, and it calls `onStart` and `onEnd`
 * on the React side. `PlayerBar` writes the same shared value during playback, but stops while a
 * scrub is under way.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useControlLabels } from '@/i18n/controlLabels';

type Props = {
  /** The played part of the video, from 0 to 1. */
  part: SharedValue<number>;
  /** In seconds, for screen readers. */
  position: number;
  duration: number;
  width: number;
  onStart: () => void;
  onEnd: (part: number) => void;
};

const KNOB = 12;

/** The track of the video. A tap or a drag on it jumps to that position. */
export function Scrubber({ part, position, duration, width, onStart, onEnd }: Props) {
  const { key } = useTheme();
  const { accent } = useColours();
  const labels = useControlLabels();

  // With no minimum distance a plain tap activates the pan too, so taps and drags share one path.
  const gesture = usePanGesture({
    minDistance: 0,
    // Not to the sides: the play button is close.
    hitSlop: { vertical: 20 },
    // Clamped because a drag can leave the track: with a width of 240, x = 300 gives 1 and x = -10
    // gives 0.
    onBegin: ({ x }) => {
      part.set(clamp(x / width, 0, 1));
      scheduleOnRN(onStart);
    },
    onUpdate: ({ x }) => part.set(clamp(x / width, 0, 1)),
    // Also runs when the gesture fails or is cancelled, so a begun scrub still gets its `onEnd`.
    onFinalize: () => scheduleOnRN(onEnd, part.get()),
  });

  const $filled = useAnimatedStyle(() => ({ width: Math.max(part.get(), 0.01) * width }));
  // Centres the knob on the end of the fill: at 0.5 of 240 it moves by 120 - 6 = 114.
  const $knob = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.max(part.get(), 0.01) * width - KNOB / 2 }],
  }));
  const ground = adaptable(key, colors.lunar.dark230, colors.greyscale.grey870);
  return (
    <GestureDetector gesture={gesture}>
      <View
        role="progressbar"
        aria-label={labels.position}
        aria-valuemin={0}
        aria-valuemax={duration}
        aria-valuenow={position}
        style={[$strip, { width }]}
      >
        <View style={[$track, { backgroundColor: ground }]}>
          <Animated.View style={[$fill, { backgroundColor: accent }, $filled]} />
        </View>
        <Animated.View style={[$round, { backgroundColor: accent }, $knob]} />
      </View>
    </GestureDetector>
  );
}

const $strip: ViewStyle = { height: KNOB, justifyContent: 'center' };
const $track: ViewStyle = { height: 4, borderRadius: 2, overflow: 'hidden' };
const $fill: ViewStyle = { height: '100%' };
/**
 * `right: 'auto'` lifts the right edge set by `absoluteFill`, so that the width decides.
 */
const $round: ViewStyle = { ...StyleSheet.absoluteFill, right: 'auto', width: KNOB, borderRadius: KNOB / 2 };
