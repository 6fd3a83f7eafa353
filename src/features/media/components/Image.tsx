import { Image as CachedImage } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { borders } from '@/design/theme/borders';
import { IMAGE_SIZE } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { getImageSource } from '../logic/getImageSource';

export type ImageProps = {
  id?: string;
  url?: string | null;
  thumbnailUrl?: string | null;
  blurhash?: string | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * The preview of a picture: a blurred one first, then the thumbnail. Without a thumbnail it loads the picture itself.
 */
export const Image = deepMemo(function Image({ id, url, thumbnailUrl, blurhash, style }: ImageProps) {
  const { line: backgroundColor } = useColours();
  return (
    <View style={[$square, { backgroundColor }, style]}>
      <CachedImage
        {...getImageSource(id, { thumbnail: thumbnailUrl, url: thumbnailUrl ? null : url, blurhash })}
        cachePolicy="memory-disk"
        recyclingKey={id}
        contentFit="cover"
        placeholderContentFit="cover"
        transition={120}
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
