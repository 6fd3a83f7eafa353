import { type StyleProp, View, type ViewStyle } from 'react-native';
import { onFirstUse, pieceOfScreen } from '@/design/shared/onFirstUse';
import { borders } from '@/design/theme/borders';
import { isImage, isVideo } from '@/model/fileKinds';

const Image = pieceOfScreen(async () => (await import('@/features/media/components/Image')).Image);
const Video = onFirstUse(async () => (await import('@/features/media/components/Video')).Video);
const Media = onFirstUse(async () => (await import('@/features/media/components/Media')).Media);

type Props = {
  /** The content type of the file. */
  type: string;
  /** The address of the file. A preview is made from it if there is no thumbnail. */
  url?: string;
  thumbnailUrl?: string | null;
  id?: string;
  blurhash?: string;
  container?: StyleProp<ViewStyle>;
  /** The style of the picture inside the container. */
  style?: StyleProp<ViewStyle>;
  /** For the icon on a video, or that of the file's type. */
  icon: { size: number };
};

/** A small preview of a file, or the icon of its type. It is not pressable itself. */
export function MediaThumbnail({ type, url, thumbnailUrl, id, blurhash, container, style, icon }: Props) {
  // The image cache uses the id as its key. Without an id use the address: an empty key would show the same picture for
  // all.
  const picture = { id: id || thumbnailUrl || url, url, thumbnailUrl, blurhash, style: [$square, style] };
  const isFilm = isVideo(undefined, type);
  const isPicture = isImage(undefined, type);
  return (
    <View pointerEvents="none" style={[$box, container]}>
      {isFilm && <Video {...picture} playSize={icon.size} />}
      {isPicture && <Image {...picture} />}
      {!isFilm && !isPicture && <Media contentType={type} size={icon.size} style={[$square, style]} />}
    </View>
  );
}

const SIDE = 66;
const $box: ViewStyle = { width: SIDE, height: SIDE };
const $square: ViewStyle = { width: SIDE, height: SIDE, borderRadius: borders.md };
