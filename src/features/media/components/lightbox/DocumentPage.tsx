import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { getPdfCacheName } from '../../logic/getPdfCacheName';
import { Blurred } from './Blurred';
import type { PageProps } from './types';

const PdfDocument = onFirstUse(async () => (await import('@/platform/pdfPage')).PdfDocument);

type Props = PageProps & { isShown: boolean; onError: () => void };

/** Shows a PDF. Once loaded, the PDF view handles touches itself. */
export function DocumentPage({ attachment, isShown, onPress, onZoomChange, onError }: Props) {
  const [isLoading, setIsLoading] = useState(true);

  // The PDF view stays zoomed in when the user goes to another file, while the lightbox forgets it. So report it again.
  const isZoomed = useRef(false);
  const report = useEffectEvent(() => isZoomed.current && onZoomChange(true));
  useEffect(() => {
    if (isShown) report();
  }, [isShown]);
  const changeZoom = (next: boolean) => {
    isZoomed.current = next;
    onZoomChange(next);
  };

  return (
    <View style={StyleSheet.absoluteFill}>
      {isLoading && <Blurred blurhash={attachment.blurhash} />}
      <PdfDocument
        url={attachment.absoluteFileUrl}
        cacheName={getPdfCacheName(attachment.id)}
        onLoad={() => setIsLoading(false)}
        onError={onError}
        onPress={onPress}
        onZoomChange={changeZoom}
      />
      {/* Above the PDF view, which would take the touches already while it loads. */}
      {isLoading && <Press role="none" onPress={onPress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
