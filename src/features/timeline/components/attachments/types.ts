import type { StyleProp, ViewStyle } from 'react-native';
import type { MessageAttachment } from '@/model/timeline';
import type { DeliveryStampProps } from '../items/DeliveryStamp';

export type BubbleSide = 'inbound' | 'outbound';

/** The place where the files are shown: a message, a reply, a mail, or the header of a template. */
export type AttachmentsVariant = 'default' | 'reply' | 'email' | 'template';

/** The style for each type of file. */
type AttachmentStyles = Partial<Record<'pdf' | 'image' | 'video' | 'document' | 'audio', StyleProp<ViewStyle>>>;

/** `size` is that of the icon; all other styles are for the box around it. */
type AttachmentIconStyle = ViewStyle & { size?: number };

export type MessageAttachmentsProps = {
  attachments?: MessageAttachment[] | null;
  variant?: AttachmentsVariant;
  /** The lightbox pages through all files of this conversation. */
  conversationId?: string;
  /** True while the row is visible. */
  isVisible?: boolean;
  /** The style of each file. */
  style?: StyleProp<ViewStyle>;
  /** The style of the view around all files. */
  containerStyle?: StyleProp<ViewStyle>;
  adaptiveStyle?: AttachmentStyles;
  preset?: BubbleSide;
  onLongPress?: () => void;
  /** The time and delivery status of the message. */
  stamp?: DeliveryStampProps;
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
  stamp?: DeliveryStampProps;
};

export type PdfPreviewProps = {
  url?: string;
  title?: string;
  blurhash?: string | null;
  id?: string;
  contentType?: string;
  thumbnailUrl?: string | null;
  style?: StyleProp<ViewStyle>;
  /** "headless" shows only the picture of the page. */
  type?: 'default' | 'headless';
  preset?: BubbleSide;
};
