import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { MessageAttachment } from '@/model/timeline';
import type { DeliveryStampProps } from '../items/DeliveryStamp';

export type BubbleSide = 'inbound' | 'outbound';

/** In bubbles, in a reply, as thumbnails of a mail, as the header of a template. */
export type AttachmentsVariant = 'default' | 'reply' | 'email' | 'template';

/** Time and delivery of the message that the file came with. */
export type AttachmentStamp = DeliveryStampProps;

/** One style for each kind of file: sizes come from whoever shows the files. */
export type AttachmentStyles = Partial<Record<'pdf' | 'image' | 'video' | 'document' | 'audio', StyleProp<ViewStyle>>>;

/** `size` is the icon tile's side, `color` the icon's colour, the rest dresses the box around it. */
export type AttachmentIconStyle = ViewStyle & { size?: number; color?: ColorValue };

export type MessageAttachmentsProps = {
  attachments?: MessageAttachment[];
  variant?: AttachmentsVariant;
  /** Whose stored files the lightbox pages through. */
  conversationId?: string;
  /** The row lies in the list's visible range. */
  isVisible?: boolean;
  /** Of each file. */
  style?: StyleProp<ViewStyle>;
  /** Of the view around all files. */
  containerStyle?: StyleProp<ViewStyle>;
  adaptiveStyle?: AttachmentStyles;
  preset?: BubbleSide;
  /** In place of opening the lightbox. */
  onPress?: (attachment: MessageAttachment) => void;
  onLongPress?: (attachment: MessageAttachment) => void;
  sender?: AttachmentStamp;
};

export type MessageAttachmentRowProps = {
  title?: string;
  contentType?: string;
  url?: string;
  id?: string;
  style?: StyleProp<ViewStyle>;
  isVisible?: boolean;
  disabled?: boolean;
  iconStyle?: AttachmentIconStyle;
  preset?: BubbleSide;
  onPress?: () => void;
  onLongPress?: () => void;
  transcription?: string | null;
  sender?: AttachmentStamp;
  descriptionStyle?: StyleProp<TextStyle>;
};

export type PdfPreviewProps = {
  url?: string;
  title?: string;
  blurhash?: string | null;
  id?: string;
  contentType?: string;
  thumbnailUrl?: string | null;
  style?: StyleProp<ViewStyle>;
  /** "headless" shows the page alone. */
  type?: 'default' | 'headless';
  preset?: BubbleSide;
};
