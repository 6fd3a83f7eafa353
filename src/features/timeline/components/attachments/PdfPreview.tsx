/*
 * Shows the first page of a PDF, under a header row if it is a card. The picture has three
 * sources, tried in order: the server's thumbnail, a page drawn from the file itself, and a plain
 * PDF icon. useAttempts tracks the failures of the first and DrawnPage those of the second, so
 * each step depends on the `onError` of the one before.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { Media } from '@/features/media/components/Media';
import { useAttempts } from '@/features/media/hooks/useAttempts';
import { getImageSource } from '@/features/media/logic/getImageSource';
import { getPdfCacheName } from '@/features/media/logic/getPdfCacheName';
import { MessageAttachmentRow } from './MessageAttachmentRow';
import type { PdfPreviewProps } from './types';

/**
 * Loaded through a dynamic import, as a PDF whose thumbnail loads does not need the renderer.
 */
const PdfFirstPage = onFirstUse(async () => (await import('@/platform/pdfPage')).PdfFirstPage);
const Fade = onFirstUse(async () => (await import('./Fade')).Fade);

/** A PDF with a picture of its first page: that of the server, or one rendered here if there is none. */
export const PdfPreview = deepMemo(function PdfPreview({
  url = '',
  title,
  blurhash,
  id = '',
  contentType,
  thumbnailUrl,
  style,
  type = 'default',
  preset,
}: PdfPreviewProps) {
  const isCard = type === 'default';
  // React mounts a new Image when `key` changes, which is how a failed thumbnail gets another try.
  // Once `isGone` is true, DrawnPage takes over.
  const { key, onError, isGone } = useAttempts(id);
  // The header gets no press handlers. Opening the file is left to the Press that AttachmentFile
  // puts around the whole preview.
  return (
    <View style={[$card, style]}>
      {isCard && (
        <MessageAttachmentRow
          id={id}
          title={title}
          contentType={contentType}
          preset={preset}
          disabled
          style={$header}
        />
      )}
      <View style={$page}>
        {thumbnailUrl && !isGone ? (
          <Image
            key={key}
            onError={onError}
            {...getImageSource(id, { thumbnail: thumbnailUrl, blurhash })}
            cachePolicy="memory-disk"
            recyclingKey={id}
            contentFit="cover"
            contentPosition="top"
            placeholderContentFit="cover"
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <DrawnPage key={id} url={url} id={id} />
        )}
        {isCard && <Fade isPage />}
      </View>
    </View>
  );
});

function DrawnPage({ url, id }: { url: string; id: string }) {
  // The caller sets the file's id as `key`, so another file starts with a fresh state and does not
  // inherit this failure.
  const [isBroken, setIsBroken] = useState(false);
  // Without an address there is nothing to draw, so the icon appears at once.
  if (isBroken || !url) return <Media contentType="application/pdf" size={64} />;
  return <PdfFirstPage url={url} cacheName={getPdfCacheName(id)} onError={() => setIsBroken(true)} />;
}

const $card: ViewStyle = { width: '100%', overflow: 'hidden', borderRadius: borders.lg };
const $header: ViewStyle = { borderRadius: 0 };
/**
 * The thumbnail is positioned absolutely and adds no height, so `minHeight` keeps the page from
 * collapsing.
 */
const $page: ViewStyle = {
  minHeight: 120,
  flexGrow: 1,
  flexShrink: 1,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  backgroundColor: colors.greyscale.white,
};
