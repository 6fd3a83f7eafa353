import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { getPdfCacheName } from '../../logic/getPdfCacheName';
import { Blurred } from './Blurred';
import type { PageProps } from './types';

const PdfDocument = onFirstUse(async () => (await import('@/platform/pdfPage')).PdfDocument);

/** Shows a PDF. Once loaded, the PDF view handles touches itself. */
export function DocumentPage({ attachment, onPress, onZoomChange, onError }: PageProps & { onError: () => void }) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={StyleSheet.absoluteFill}>
      {isLoading && <Blurred blurhash={attachment.blurhash} />}
      <PdfDocument
        url={attachment.absoluteFileUrl}
        cacheName={getPdfCacheName(attachment.id)}
        onLoad={() => setIsLoading(false)}
        onError={onError}
        onPress={onPress}
        onZoomChange={onZoomChange}
      />
      {/* Above the PDF view, which would take the touches already while it loads. */}
      {isLoading && <Press role="none" onPress={onPress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
