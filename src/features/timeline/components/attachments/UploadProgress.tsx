import { View, type ViewStyle } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { uploadProgress } from '@/features/media/state/uploadProgress';

/** A bar over files that are on their way. Those of one message go out together, so any of them tells for all. */
export function UploadProgress({ attachmentId }: { attachmentId?: string }) {
  const { key } = useTheme();
  const part = uploadProgress.useValue(attachmentId);
  if (part === undefined) return null;
  const color = adaptable(key, colors.primary.blue480, colors.primary.primary560);
  return (
    <View
      role="progressbar"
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
