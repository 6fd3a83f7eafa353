/*
 * Draws the same bars twice, one set above the other in another colour, and shows progress by
 * widening the clipped upper set. The measured width links everything: it sets how many bars fit,
 * where the played edge lies and which time a touch stands for. Touches arrive in the gesture
 * callbacks and are handed to the React Native thread, where `seekTo` is called.
 */
import { useEffect, useState } from 'react';
import { type ColorValue, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { onShownLayout } from '@/design/shared/onShownLayout';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import type { ThemeKey } from '@/design/theme/themes';
import { useTheme } from '@/design/theme/useTheme';
import { withAlpha } from '@/design/theme/withAlpha';
import { useControlLabels } from '@/i18n/controlLabels';
import { clamp } from '@/model/clamp';
import { fitWaves } from '../../logic/fitWaves';
import { renderWave, WAVE_HEIGHT, WAVE_WIDTH } from './renderWave';

type Props = {
  waves: number[];
  /** In seconds, like `total`. */
  progress: number;
  /**
   * In seconds. 0 means that the length is unknown, and then nothing is filled.
   */
  total: number;
  /** Called with milliseconds. */
  seekTo?: (position: number) => void;
  isPlaying: boolean;
  preset?: string;
};

/** The bars of a voice message, filled up to the played position. While it plays, a touch jumps to another position. */
export const Waveform = deepMemo(function Waveform({ waves, progress, total, seekTo, isPlaying, preset }: Props) {
  const { key } = useTheme();
  const labels = useControlLabels();
  const [width, setWidth] = useState(0);
  const edge = useSharedValue(0);
  // With 3 of 12 seconds played and a width of 120, the edge is at 30. The check for 0 avoids a
  // division by zero.
  const place = total ? clamp(progress / total) * width : 0;
  useEffect(() => edge.set(withTiming(place, { duration: 20 })), [edge, place]);
  const $played = useAnimatedStyle(() => ({ width: edge.get() }));

  // The reverse of `place`: x = 30 of 120 in 12 seconds gives 3 seconds, passed on as 3000 ms.
  // Without `seekTo` a touch has no effect.
  const seek = (x: number) => seekTo?.(Math.max(0, (total * x) / width) * 1000);
  const gesture = usePanGesture({
    enabled: isPlaying,
    minDistance: 0,
    hitSlop: { vertical: 10 },
    // With no minimum distance, a touch seeks before the finger moves. Gesture callbacks can run
    // on the UI thread, but `seek` calls ordinary JavaScript, hence the scheduling.
    onBegin: ({ x }) => scheduleOnRN(seek, x),
    onUpdate: ({ x }) => scheduleOnRN(seek, x),
  });

  // Before the first layout the width is 0 and the waves are used as they come. Later a width of
  // 120 asks for 20 bars of 6.
  const bars = width ? fitWaves(waves, Math.floor(width / WAVE_WIDTH)) : waves;
  const { played, unplayed } = getWaveColors(key, preset);
  return (
    <GestureDetector gesture={gesture}>
      <View
        onLayout={onShownLayout((layout) => setWidth(layout.width))}
        // Claim the touch: otherwise the message around it would take it for a long press.
        onStartShouldSetResponder={() => isPlaying}
        role="progressbar"
        aria-label={labels.position}
        aria-valuemin={0}
        aria-valuemax={Math.round(total)}
        aria-valuenow={Math.round(progress)}
        style={$wave}
      >
        <Bars waves={bars} color={unplayed} />
        <Animated.View style={[$cover, $played]}>
          <Bars waves={bars} color={played} width={width} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
});

/**
 * The upper set needs the full `width`: laid out in the narrower cover, its bars would be spread
 * differently and not lie on the lower ones. A negative wave is as high as its positive
 * counterpart.
 */
const Bars = deepMemo(function Bars({ waves, color, width }: { waves: number[]; color: ColorValue; width?: number }) {
  return (
    <View style={[$bars, { width }]}>
      {waves.map((value, index) => renderWave(Math.abs(value), index, { backgroundColor: color }))}
    </View>
  );
});

const getWaveColors = (key: ThemeKey, preset?: string) =>
  preset === 'outbound'
    ? {
        played: adaptable(key, withAlpha(colors.greyscale.white, 0.88), colors.primary.blue560),
        unplayed: adaptable(key, withAlpha(colors.lunar.dark60, 0.8), colors.greyscale.grey640),
      }
    : {
        played: adaptable(key, colors.greyscale.white, colors.greyscale.grey360),
        unplayed: adaptable(key, colors.lunar.dark420, colors.greyscale.grey640),
      };

const $wave: ViewStyle = { flex: 1, minWidth: 0, height: WAVE_HEIGHT, opacity: 0.88, overflow: 'hidden' };
const $bars: ViewStyle = {
  height: WAVE_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
};
/**
 * Freeing the right side lets the animated width place that edge; the hidden overflow cuts the
 * bars there.
 */
const $cover: ViewStyle = { ...StyleSheet.absoluteFill, right: 'auto', overflow: 'hidden' };
