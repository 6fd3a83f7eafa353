/*
 * Picks how a shared file is drawn, from its name and content type: a video, an image, or a row
 * with a title for anything else. Only that row is given the press handlers.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { borders } from '@/design/theme/borders';
import { useColours } from '@/design/theme/useColours';
import { Attachment } from '@/features/media/components/Attachment';
import { Image } from '@/features/media/components/Image';
import { Video } from '@/features/media/components/Video';
import { extractFileNameFromUrl, isImage, isVideo } from '@/model/fileKinds';
import type { MessageAttachment } from '@/model/timeline';

export type SharedFileProps = {
  /**
   * Any field can be missing, so the title and the address below have fallbacks.
   */
  attachment: Partial<MessageAttachment>;
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The first file of a shared message. A press on a sound plays it; on any other file it does the same as on the card. */
export function SharedFile({ attachment, onPress, onLongPress, style }: SharedFileProps) {
  const borderColor = useColours().line;
  const { id, fileName, contentType, fileUrl, absoluteFileUrl, thumbnailUrl, blurhash } = attachment;
  // `||` rather than `??`, so an empty absolute address also falls back to `fileUrl`.
  const file = { id, url: absoluteFileUrl || fileUrl, thumbnailUrl, blurhash };
  // The video check comes first, so a file that passed both checks would be shown as a video.
  if (isVideo(fileName, contentType)) return <Video {...file} playSize={40} style={[$preview, style]} />;
  if (isImage(fileName, contentType)) return <Image {...file} style={[$preview, style]} />;
  // The caller's `style`, such as the top margin from the card, goes on the outer view, apart from
  // the border colour of the row inside.
  return (
    <View style={style}>
      <Attachment
        {...file}
        title={fileName || extractFileNameFromUrl(file.url ?? '')}
        contentType={contentType}
        disabled={!onPress}
        onPress={onPress}
        onLongPress={onLongPress}
        style={{ borderColor }}
      />
    </View>
  );
}

/**
 * The caller's `style` follows this one in the arrays and wins where both set a value.
 */
const $preview: ViewStyle = { width: '100%', height: 250, borderRadius: borders.md };
