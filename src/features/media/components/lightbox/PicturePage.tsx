/*
 * Draws an image attachment inside `Zoomable`, which handles the touches. A failed load goes to
 * `onError`, through which `Page` ends the zoom and shows the unsupported page instead.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { getImageSource } from '../../logic/getImageSource';
import type { PageProps } from './types';
import { Zoomable, type ZoomableProps } from './Zoomable';

/** Shows a preview at once, and the full picture when it has loaded. */
export function PicturePage(props: PageProps & ZoomableProps & { onError: () => void }) {
  // `frame` keeps the size and `isZoomed` for `Zoomable`; `onError` is taken out because only the
  // image needs it.
  const { attachment, onPress, onZoomChange, onError, ...frame } = props;
  const { id, fileName, absoluteFileUrl, thumbnailUrl, blurhash } = attachment;
  return (
    <Zoomable {...frame} onPress={onPress} onZoomChange={onZoomChange}>
      <Image
        {...getImageSource(id, { url: absoluteFileUrl, thumbnail: thumbnailUrl, blurhash })}
        cachePolicy="disk"
        contentFit="contain"
        placeholderContentFit="contain"
        onError={onError}
        accessibilityLabel={fileName}
        style={StyleSheet.absoluteFill}
      />
    </Zoomable>
  );
}
