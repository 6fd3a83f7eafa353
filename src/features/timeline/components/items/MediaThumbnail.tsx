import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { borders } from '@/design/theme/borders';
import { isImage, isVideo } from '@/model/fileKinds';

const Image = onFirstUse(async () => (await import('@/features/media/components/Image')).Image);
const Video = onFirstUse(async () => (await import('@/features/media/components/Video')).Video);
const Media = onFirstUse(async () => (await import('@/features/media/components/Media')).Media);

type Props = {
  /** The content type of the file. */
  type?: string;
  /** The address of the picture, or of a picture from the video. */
  url?: string;
  id?: string;
  blurhash?: string;
  container?: StyleProp<ViewStyle>;
  /** The style of the picture inside the container. */
  style?: StyleProp<ViewStyle>;
  icon?: { size?: number; color?: ColorValue };
};

/** A small preview of a file, or the icon of its type. It is not pressable itself. */
export function MediaThumbnail({ type = 'image/jpeg', url = '', id, blurhash, container, style, icon = {} }: Props) {
  const { size = 30, color } = icon;
  // The image cache uses the id as its key. Without an id use the address: an empty key would show the same picture for
  // all.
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
