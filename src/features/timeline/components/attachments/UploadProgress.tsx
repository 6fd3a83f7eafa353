import { View, type ViewStyle } from 'react-native';
import { useColours } from '@/design/theme/useColours';
import { uploadProgress } from '@/features/media/state/uploadProgress';
import { useControlLabels } from '@/i18n/controlLabels';

/**
 * The progress bar over the files of a message. They share one upload, except for GIFs and for those that the draft of
 * the message has uploaded before.
 */
export function UploadProgress({ attachmentIds }: { attachmentIds: readonly string[] }) {
  const { accent: color } = useColours();
  const labels = useControlLabels();
  const part = uploadProgress.useFirst(attachmentIds);
  if (part === undefined) return null;
  return (
    <View
      role="progressbar"
      aria-label={labels.loading}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(part * 100)}
      style={$track}
    >
      <View style={[$bar, { backgroundColor: color, width: `${part * 100}%` }]} />
    </View>
  );
}

const $track: ViewStyle = {
  position: 'absolute',
  left: 8,
  right: 8,
  bottom: 4,
  height: 4,
  borderRadius: 2,
  overflow: 'hidden',
  backgroundColor: 'rgba(255,255,255,0.6)',
  pointerEvents: 'none',
};
const $bar: ViewStyle = { height: '100%', borderRadius: 2 };
