/*
 * Chooses how one file is drawn. getKind sorts it first: documents and sounds become a
 * MessageAttachmentRow adjusted by getRowLook, while images, videos and PDFs fill a pressable
 * frame. A fade and the delivery stamp can lie over that frame. Both branches take the same press
 * handlers from the caller.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { pieceOfScreen } from '@/design/shared/onFirstUse';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { IMAGE_SIZE } from '@/design/theme/constants';
import { useTheme } from '@/design/theme/useTheme';
import type { MessageAttachment } from '@/model/timeline';
import { getKind, isInBubble } from './getKind';
import { getRowLook } from './getRowLook';
import { MessageAttachmentRow } from './MessageAttachmentRow';
import type { AttachmentsVariant, MessageAttachmentsProps } from './types';

/**
 * The imports sit inside functions, so declaring these pieces loads none of their modules.
 * pieceOfScreen decides when to call them.
 */
const Image = pieceOfScreen(async () => (await import('@/features/media/components/Image')).Image);
const Video = pieceOfScreen(async () => (await import('@/features/media/components/Video')).Video);
const PdfPreview = pieceOfScreen(async () => (await import('./PdfPreview')).PdfPreview);
const Fade = pieceOfScreen(async () => (await import('./Fade')).Fade);
const DeliveryStamp = pieceOfScreen(async () => (await import('../items/DeliveryStamp')).DeliveryStamp);

const playSizes: Record<AttachmentsVariant, number> = { default: 50, reply: 50, email: 20, template: 32 };

type Props = Pick<MessageAttachmentsProps, 'isVisible' | 'style' | 'adaptiveStyle' | 'preset' | 'stamp'> & {
  attachment: MessageAttachment;
  variant?: AttachmentsVariant;
  onPress: () => void;
  onLongPress?: () => void;
};

/** One file of a message, shown by its type. */
export function AttachmentFile({
  attachment,
  variant = 'default',
  isVisible = true,
  style,
  adaptiveStyle = {},
  preset,
  stamp,
  onPress,
  onLongPress,
}: Props) {
  const { key } = useTheme();
  const {
    id,
    fileId,
    fileName,
    contentType,
    absoluteFileUrl: url,
    thumbnailUrl,
    blurhash,
    transcriptionText,
  } = attachment;
  // The kind depends on the variant too. A PDF in a mail is a "document" and leaves through the
  // row below, so "pdf" gets past that branch only for "default" and "reply".
  const kind = getKind(attachment, variant);

  // The look is spread last because it can replace props set before it. For a template, for
  // example, its "outbound" takes the place of the given `preset`. The style for the kind follows
  // the general one and wins where they overlap.
  if (kind === 'document' || kind === 'audio')
    return (
      <MessageAttachmentRow
        id={id}
        url={url}
        title={fileName}
        contentType={contentType}
        transcription={transcriptionText}
        isVisible={isVisible}
        onPress={onPress}
        onLongPress={onLongPress}
        stamp={stamp}
        preset={preset}
        {...getRowLook({ key, variant, preset, kind, style: [style, adaptiveStyle[kind]] })}
      />
    );

  // These are the props that all three previews share.
  const file = { id, url, thumbnailUrl, blurhash };
  // The fade here leaves out PDFs, since PdfPreview draws its own, lighter one when it is a card.
  // Likewise, a stamp on a PDF keeps its own colour, and only one on a picture or video gets
  // ON_PICTURE in the light theme.
  return (
    <Press
      feedback="dim"
      onPress={onPress}
      onLongPress={onLongPress}
      label={fileName}
      style={[kind === 'pdf' ? $page : $picture, style, adaptiveStyle[kind]]}
    >
      {kind === 'pdf' && (
        <PdfPreview
          {...file}
          title={fileName}
          contentType={contentType}
          preset={preset}
          type={variant === 'reply' ? 'headless' : 'default'}
          style={$fill}
        />
      )}
      {kind === 'image' && <Image {...file} fileId={fileId} style={$fill} />}
      {kind === 'video' && <Video {...file} playSize={playSizes[variant]} style={$fill} />}
      {isInBubble(variant) && kind !== 'pdf' && <Fade />}
      {stamp && (
        <View style={$stamp}>
          <DeliveryStamp {...stamp} {...(kind !== 'pdf' && { color: adaptable(key, stamp.color, ON_PICTURE) })} />
        </View>
      )}
    </Press>
  );
}

/** The time's own colour in the light theme is too dark to be read on a picture. */
const ON_PICTURE = colors.common.white80;
const $page: ViewStyle = { width: '100%', borderRadius: borders.lg, overflow: 'hidden' };
const $picture: ViewStyle = { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: borders.sm, overflow: 'hidden' };
/**
 * The radius is 0 because the frame around it rounds the corners and clips what is inside.
 */
const $fill: ViewStyle = { width: '100%', height: '100%', borderRadius: 0 };
/**
 * Without `pointerEvents: 'none'` the stamp could catch a touch meant for the file under it.
 */
const $stamp: ViewStyle = { position: 'absolute', right: 10, bottom: 8, pointerEvents: 'none' };
