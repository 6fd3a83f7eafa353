import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getImageSource } from '../../logic/getImageSource';
import type { PageProps } from './types';
import { UnsupportedPage } from './UnsupportedPage';
import { Zoomable, type ZoomableProps } from './Zoomable';

/** Shows the thumbnail at once, and the full picture when it has loaded. */
export function PicturePage(props: PageProps & ZoomableProps) {
  const { attachment, onPress, onZoomChange, ...frame } = props;
  const { id, fileName, absoluteFileUrl, thumbnailUrl, blurhash } = attachment;
  const [isBroken, setIsBroken] = useState(false);
  if (isBroken) return <UnsupportedPage {...props} />;
  return (
    <Zoomable {...frame} onPress={onPress} onZoomChange={onZoomChange}>
      <Image
        {...getImageSource(id, { url: absoluteFileUrl, thumbnail: thumbnailUrl, blurhash })}
        cachePolicy="disk"
        contentFit="contain"
        placeholderContentFit="contain"
        onError={() => setIsBroken(true)}
        accessibilityLabel={fileName}
        style={StyleSheet.absoluteFill}
      />
    </Zoomable>
  );
}
