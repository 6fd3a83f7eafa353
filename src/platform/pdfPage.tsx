import { ActivityIndicator, StyleSheet } from 'react-native';
import Pdf, { type PdfProps as KitProps } from 'react-native-pdf';
import type { PdfDocumentProps, PdfProps } from './pdfPage.types';

const common = {
  // By default the library accepts invalid certificates.
  trustAllCerts: false,
  renderActivityIndicator: () => <ActivityIndicator size="small" />,
} satisfies Partial<KitProps>;

const toSource = ({ url, cacheName }: PdfProps) => ({ uri: url, cache: true, cacheFileName: cacheName });

/** The library's number for a page that is as high as its view. */
const FIT_HEIGHT = 1;

/** Shows only the first page. Does not react to touches. */
export function PdfFirstPage({ onError, ...file }: PdfProps) {
  return <Pdf {...common} source={toSource(file)} singlePage fitPolicy={FIT_HEIGHT} onError={onError} style={$page} />;
}

/** Shows all pages in one column. */
export function PdfDocument({ onError, onLoad, onPress, onZoomChange, ...file }: PdfDocumentProps) {
  return (
    <Pdf
      {...common}
      source={toSource(file)}
      onLoadComplete={onLoad}
      onError={onError}
      onPageSingleTap={onPress}
      onScaleChanged={(scale) => onZoomChange?.(scale > 1.01)}
      style={$document}
    />
  );
}

const $document = { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' } as const;
const $page = { ...$document, pointerEvents: 'none' } as const;
