import { ActivityIndicator, StyleSheet } from 'react-native';
import Pdf, { type PdfProps as KitProps } from 'react-native-pdf';
import type { PdfDocumentProps, PdfProps } from './pdfPage.types';

const common = {
  trustAllCerts: false,
  renderActivityIndicator: () => <ActivityIndicator size="small" />,
} satisfies Partial<KitProps>;

const toSource = ({ url, cacheName }: PdfProps) => ({ uri: url, cache: true, cacheFileName: cacheName });

/** The first page alone. It takes no touches. */
export function PdfFirstPage(props: PdfProps) {
  return (
    <Pdf
      {...common}
      source={toSource(props)}
      singlePage
      fitPolicy={1}
      onLoadComplete={props.onLoad}
      onError={props.onError}
      style={$page}
    />
  );
}

/** All pages below one another. */
export function PdfDocument({ onPress, ...props }: PdfDocumentProps) {
  return (
    <Pdf
      {...common}
      source={toSource(props)}
      onLoadComplete={props.onLoad}
      onError={props.onError}
      onPageSingleTap={onPress}
      style={$document}
    />
  );
}

const $document = { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' } as const;
const $page = { ...$document, pointerEvents: 'none' } as const;
