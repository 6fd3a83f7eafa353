import { View } from 'react-native';
import { store } from '@/core/store/store';
import { deepMemo } from '@/design/theme/deepMemo';
import type { MessageAttachment } from '@/model/timeline';
import { navigateToLightBox } from '../../actions/conversationHelpers';
import { getChatAttachments } from '../../state/attachments';
import { AttachmentFile } from './AttachmentFile';
import type { MessageAttachmentsProps } from './types';
import { UploadProgress } from './UploadProgress';

/** The files of a message. All places that show such files use this component. */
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
    onPress
      ? onPress(attachment)
      : navigateToLightBox(attachment, getChatAttachments(store.getState(), conversationId))();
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
      <UploadProgress attachmentId={attachments[0]?.id} />
    </View>
  );
});
