import { onFirstUse } from '@/design/shared/onFirstUse';
import { isImage, isVideo } from '@/model/fileKinds';
import type { ImageProps } from './Image';
import { Media } from './Media';

const Image = onFirstUse(async () => (await import('./Image')).Image);
const Video = onFirstUse(async () => (await import('./Video')).Video);

type Props = Omit<ImageProps, 'style'> & {
  contentType: string;
  size: number;
  /** If false, pictures and videos show the icon of their file type too. */
  isFull: boolean;
};

/** A small square with the preview of a file or the icon of its type. */
export function Preview({ contentType, size, isFull, ...file }: Props) {
  const $size = { width: size, height: size };
  if (isFull && isVideo(undefined, contentType)) return <Video {...file} style={$size} />;
  if (isFull && isImage(undefined, contentType)) return <Image {...file} style={$size} />;
  return <Media contentType={contentType} size={size} />;
}
