import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { getPdfCacheName } from '../../logic/getPdfCacheName';
import { Blurred } from './Blurred';
import type { PageProps } from './types';
import { UnsupportedPage } from './UnsupportedPage';

const PdfDocument = onFirstUse(async () => (await import('@/platform/pdfPage')).PdfDocument);

/** Shows a PDF. Once loaded, the PDF view handles touches itself. */
export function DocumentPage(props: PageProps) {
  const { attachment, onPress, onZoomChange } = props;
  const [state, setState] = useState<'loading' | 'loaded' | 'broken'>('loading');
  if (state === 'broken') return <UnsupportedPage {...props} />;
  return (
    <View style={StyleSheet.absoluteFill}>
      {state === 'loading' && (
        <Press role="none" onPress={onPress} style={StyleSheet.absoluteFill}>
          <Blurred blurhash={attachment.blurhash} />
        </Press>
      )}
      <PdfDocument
        url={attachment.absoluteFileUrl}
        cacheName={getPdfCacheName(attachment.id)}
        onLoad={() => setState('loaded')}
        onError={() => setState('broken')}
        onPress={onPress}
        onZoomChange={onZoomChange}
      />
    </View>
  );
}
