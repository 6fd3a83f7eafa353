/*
 * Lays `Recording` over the lower part of its parent and connects its buttons with the recorder:
 * deleting calls `stop(false)`, saving `stop(true)`.
 */
import type { ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHaptic } from '@/core/helpers/withHaptic';
import { spacing } from '@/design/theme/spacing';
import { Recording } from './Recording';
import type { useAnimatedRecorder } from './useAnimatedRecorder';

/**
 * Covers the lower part of a composer. Render it while `hasStrip`, and hide the composer's buttons while `isRecording`.
 */
export function RecordingStrip({ recorder }: { recorder: ReturnType<typeof useAnimatedRecorder> }) {
  // The strip is still rendered while it slides out. `isRecording` is already false then, which
  // lets touches pass through to the composer below.
  const { isRecording, meta, stop, translationStyle } = recorder;
  // Where the inset is 0, the strip keeps a distance of 10 from the bottom.
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View
      style={[$strip, { bottom: bottom || 10, pointerEvents: isRecording ? 'auto' : 'none' }, translationStyle]}
    >
      <Recording {...meta} onDelete={withHaptic(() => stop(false), 'error')} onSave={withHaptic(() => stop(true))} />
    </Animated.View>
  );
}

const $strip: ViewStyle = { position: 'absolute', left: spacing.sm, right: spacing.sm };
