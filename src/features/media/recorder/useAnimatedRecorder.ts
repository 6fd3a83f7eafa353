/*
 * Adds to `useRecorder` what a strip needs to slide in from the left and out again. `isRecording`
 * drives both the offset and, through a delayed copy, how long the strip stays rendered.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { haptic } from '@/core/helpers/haptic';
import { useDelayed } from '@/core/helpers/useDelayed';
import { dismissKeyboard } from '@/platform/keyboard';
import { type SetAttachments, useRecorder } from './useRecorder';

/**
 * In ms. The slide and the delay of `wasRecording` share it; with a shorter delay the strip would
 * vanish halfway out.
 */
const SLIDE = 400;

/** The recorder of a composer, with the animation of `RecordingStrip` (`translationStyle`). */
export function useAnimatedRecorder(setAttachments: SetAttachments) {
  const { isRecording, meta, start, stop } = useRecorder(setAttachments);
  const wasRecording = useDelayed(isRecording, SLIDE);

  const { width } = useWindowDimensions();
  // Begins one window width to the left, out of sight.
  const offset = useSharedValue(-width);
  useEffect(() => offset.set(withTiming(isRecording ? 0 : -width, { duration: SLIDE })), [isRecording, offset, width]);
  const translationStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return {
    isRecording,
    meta,
    translationStyle,
    /** Whether to render the strip. It stays until it has slid out. */
    hasStrip: isRecording || wasRecording,
    start: () => {
      dismissKeyboard();
      haptic.medium();
      void start();
    },
    stop,
  };
}
