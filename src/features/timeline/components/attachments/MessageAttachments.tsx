import { View } from 'react-native';
import { deepMemo } from '@/design/theme/deepMemo';
import type { MessageAttachment } from '@/model/timeline';
import { AttachmentFile } from './AttachmentFile';
import { openLightbox } from './openLightbox';
import type { MessageAttachmentsProps } from './types';

/** The one renderer of a message's files. */
export const MessageAttachments = deepMemo(function MessageAttachments({
  attachments,
  conversationId,
  containerStyle,
  onPress,
  onLongPress,
  ...look
}: MessageAttachmentsProps) {
  if (!attachments?.length) return null;
  const open = (attachment: MessageAttachment) =>
    onPress ? onPress(attachment) : openLightbox(attachment, conversationId);
  return (
    <View style={containerStyle}>
      {attachments.map((attachment) => (
        <AttachmentFile
          key={attachment.id}
          {...look}
          attachment={attachment}
          onPress={() => open(attachment)}
          onLongPress={onLongPress && (() => onLongPress(attachment))}
        />
      ))}
    </View>
  );
});
