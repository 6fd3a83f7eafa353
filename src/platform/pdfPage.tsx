import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import Pdf, { type PdfProps as KitProps } from 'react-native-pdf';
import { fileExists, folders, startDownload } from './files';
import type { PdfDocumentProps, PdfProps } from './pdfPage.types';

/** The running downloads by path. */
const downloads = new Map<string, Promise<void>>();

async function download(url: string, path: string) {
  if (await fileExists(path)) return;
  // Under another name, because an incomplete file would count as the whole one.
  const part = `${path}.part`;
  await startDownload({ path: part, name: '' }, url).done;
  await BlobUtil.fs.mv(part, path);
}

/**
 * Downloads a PDF to the place where the library looks for it. The library itself would download it for each view into the
 * same file: if somebody opened a PDF while its preview was still loading, neither would be shown.
 */
async function provide(url: string, cacheName: string) {
  if (!/^https?:/i.test(url)) return;
  const path = `${folders.cache}/${cacheName}`;
  const running = downloads.get(path) ?? download(url, path).finally(() => downloads.delete(path));
  downloads.set(path, running);
  await running;
}

const spinner = <ActivityIndicator size="small" />;

function PdfView({ url, cacheName, onError, ...rest }: PdfProps & Omit<KitProps, 'source'>) {
  const [isProvided, setIsProvided] = useState(false);
  const fail = useEffectEvent((error: unknown) => onError?.(error));
  useEffect(() => {
    let isGone = false;
    provide(url, cacheName).then(
      () => !isGone && setIsProvided(true),
      (error) => !isGone && fail(error),
    );
    return () => {
      isGone = true;
    };
  }, [url, cacheName]);

  if (!isProvided) return <View style={$waiting}>{spinner}</View>;
  return (
    <Pdf
      {...rest}
      source={{ uri: url, cache: true, cacheFileName: cacheName }}
      // By default the library accepts invalid certificates.
      trustAllCerts={false}
      renderActivityIndicator={() => spinner}
      onError={onError}
    />
  );
}

/** The library's number for a page that is as high as its view. */
const FIT_HEIGHT = 1;

/** Shows only the first page. Does not react to touches. */
export const PdfFirstPage = (props: PdfProps) => <PdfView {...props} singlePage fitPolicy={FIT_HEIGHT} style={$page} />;

/** Shows all pages in one column. */
export const PdfDocument = ({ onLoad, onPress, onZoomChange, ...file }: PdfDocumentProps) => (
  <PdfView
    {...file}
    onLoadComplete={onLoad}
    onPageSingleTap={onPress}
    onScaleChanged={(scale) => onZoomChange?.(scale > 1.01)}
    style={$document}
  />
);

const $waiting: ViewStyle = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
};
const $document = { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' } as const;
const $page = { ...$document, pointerEvents: 'none' } as const;
