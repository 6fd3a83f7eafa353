import { Image } from 'expo-image';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { onFirstUse } from '@/design/headers/onFirstUse';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { getImageSource } from '@/features/media/logic/getImageSource';
import { MessageAttachmentRow } from './MessageAttachmentRow';
import type { PdfPreviewProps } from './types';

const Fade = onFirstUse(async () => (await import('./Fade')).Fade);

/** A document with its first page as the server has drawn it. */
export const PdfPreview = deepMemo(function PdfPreview({
  title,
  blurhash,
  id,
  contentType,
  thumbnailUrl,
  style,
  type = 'default',
  preset,
}: PdfPreviewProps) {
  const isCard = type === 'default';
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
      <View style={[$page, isCard && $rest]}>
        <Image
          {...getImageSource(id, { thumbnail: thumbnailUrl, blurhash })}
          cachePolicy="memory-disk"
          recyclingKey={id}
          contentFit="cover"
          contentPosition="top"
          placeholderContentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        {isCard && <Fade isPage />}
      </View>
    </View>
  );
});

const $card: ViewStyle = { width: '100%', overflow: 'hidden', borderRadius: borders.lg };
const $header: ViewStyle = { borderRadius: 0 };
const $page: ViewStyle = {
  minHeight: 120,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  backgroundColor: colors.greyscale.white,
};
const $rest: ViewStyle = { flexGrow: 1, flexShrink: 1 };
