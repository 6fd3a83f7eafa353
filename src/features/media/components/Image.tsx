import { Image as CachedImage } from 'expo-image';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { borders } from '@/design/theme/borders';
import { IMAGE_SIZE } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useAttempts } from '../hooks/useAttempts';
import { getImageSource } from '../logic/getImageSource';
import { sentFiles } from '../state/sentFiles';

export type ImageProps = {
  id?: string;
  /** The id of the uploaded file, which differs from that of the attachment. */
  fileId?: string;
  url?: string | null;
  thumbnailUrl?: string | null;
  blurhash?: string | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * Hardly any photo has more than 108 million pixels. A small file can have many more, and a few such pictures would take so
 * much memory that the browser ends the app.
 */
const MOST_PIXELS = 120_000_000;

/**
 * The preview of a picture: a blurred one first, then the thumbnail. Without a thumbnail it loads the picture itself.
 */
export const Image = deepMemo(function Image({ id, fileId, url, thumbnailUrl, blurhash, style }: ImageProps) {
  const { line: backgroundColor } = useColours();
  const { key, onError } = useAttempts(id);
  const local = sentFiles.get(fileId) ?? (url && !url.startsWith('http') ? url : undefined);
  const address = thumbnailUrl || url;
  const [tooLarge, setTooLarge] = useState<typeof address>();
  if (address && address === tooLarge) return <View style={[$square, { backgroundColor }, style]} />;
  return (
    <View style={[$square, { backgroundColor }, style]}>
      <CachedImage
        key={key}
        onError={onError}
        // The browser unpacks a picture only to draw it, which is after this.
        onLoad={({ source: { width, height } }) => width * height > MOST_PIXELS && setTooLarge(address)}
        {...getImageSource(id, { thumbnail: thumbnailUrl, url: thumbnailUrl ? null : url, blurhash })}
        cachePolicy="memory-disk"
        recyclingKey={id}
        contentFit="cover"
        placeholderContentFit="cover"
        transition={120}
        // A picture of this device is there at once. To load it lazily or to fade it in would only make it flicker.
        {...(local && { placeholder: { uri: local }, loading: 'eager', transition: 0 })}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
});

export const $square: ViewStyle = {
  width: IMAGE_SIZE,
  height: IMAGE_SIZE,
  borderRadius: borders.sm,
  overflow: 'hidden',
};
