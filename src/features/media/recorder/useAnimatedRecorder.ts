import { useEffect, useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { haptic } from '@/core/helpers/haptic';
import { useDelayed } from '@/core/helpers/useDelayed';
import { SCREEN_WIDTH } from '@/design/text/screen';
import { dismissKeyboard } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { type SetAttachments, useRecorder } from './useRecorder';

const BEFORE_ANIMATION = 10;
const BEFORE_START = 25;
const BEFORE_HIDING = 150;
const SLIDE = 400;

const ignore = () => {};

/** The recorder of a composer, with the animation of `RecordingStrip` (`translationStyle`). */
export function useAnimatedRecorder(setAttachments: SetAttachments = ignore) {
  const recorder = useRecorder(setAttachments);
  const [isRecordingPreviewVisible, setIsVisible] = useState(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isShown = recorder.isRecording && isRecordingPreviewVisible;

  const wasRecording = useDelayed(recorder.isRecording, SLIDE);

  const offset = useSharedValue(-SCREEN_WIDTH);
  useEffect(() => offset.set(withTiming(isShown ? 0 : -SCREEN_WIDTH, { duration: SLIDE })), [isShown, offset]);
  const translationStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return {
    ...recorder,
    isRecordingPreviewVisible,
    translationStyle,
    /** Whether to render the strip. It stays until it has slid out. */
    hasStrip: recorder.isRecording || wasRecording,
    start: () => {
      dismissKeyboard();
      haptic.medium();
      setTimeout(prepareLayoutAnimation, BEFORE_ANIMATION);
      setTimeout(() => {
        // The strip of the last recording may still be sliding out.
        clearTimeout(hiding.current);
        setIsVisible(true);
        void recorder.start();
      }, BEFORE_START);
    },
    stop: (keep = true) => {
      prepareLayoutAnimation();
      void recorder.stop(keep);
      hiding.current = setTimeout(() => setIsVisible(false), BEFORE_HIDING);
    },
  };
}
