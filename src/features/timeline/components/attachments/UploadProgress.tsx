import { View, type ViewStyle } from 'react-native';
import { useColours } from '@/design/theme/useColours';
import { uploadProgress } from '@/features/media/state/uploadProgress';
import { useControlLabels } from '@/i18n/controlLabels';

/**
 * The progress bar over files being uploaded. The files of a message share one upload, so the id of any of them works.
 */
export function UploadProgress({ attachmentId }: { attachmentId?: string }) {
  const { accent: color } = useColours();
  const labels = useControlLabels();
  const part = uploadProgress.useValue(attachmentId);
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
