import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { borders } from '@/design/theme/borders';
import { isImage, isVideo } from '@/model/fileKinds';

const Image = onFirstUse(async () => (await import('@/features/media/components/Image')).Image);
const Video = onFirstUse(async () => (await import('@/features/media/components/Video')).Video);
const Media = onFirstUse(async () => (await import('@/features/media/components/Media')).Media);

type Props = {
  /** Content type. */
  type?: string;
  /** Of the picture, or of a still of the film. */
  url?: string;
  id?: string;
  blurhash?: string;
  container?: StyleProp<ViewStyle>;
  /** Of the picture in it. */
  style?: StyleProp<ViewStyle>;
  icon?: { size?: number; color?: ColorValue };
};

/** A small look at a file, or the mark of its kind. Touches go to what is around it. */
export function MediaThumbnail({ type = 'image/jpeg', url = '', id, blurhash, container, style, icon = {} }: Props) {
  const { size = 30, color } = icon;
  // Pictures are kept by id: a common one for all that have none would show the first of them everywhere.
  const picture = { id: id || url, thumbnailUrl: url, blurhash, style: [$square, style] };
  return (
    <View pointerEvents="none" style={[$box, container]}>
      {isVideo(undefined, type) ? (
        <Video {...picture} playSize={size} />
      ) : isImage(undefined, type) ? (
        <Image {...picture} />
      ) : (
        <Media contentType={type} size={size} color={color} style={[$square, style]} />
      )}
    </View>
  );
}

const SIDE = 66;
const $box: ViewStyle = { width: SIDE, height: SIDE };
const $square: ViewStyle = { width: SIDE, height: SIDE, borderRadius: borders.md };
