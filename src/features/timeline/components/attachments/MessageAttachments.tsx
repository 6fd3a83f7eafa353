/*
 * Draws the files of a message one below the other, with a shared upload bar over them. Props not
 * named in the signature travel in `look` to each AttachmentFile unchanged.
 */
import { View } from 'react-native';
import { deepMemo } from '@/design/theme/deepMemo';
import { navigateToLightBox } from '../../actions/navigateToLightBox';
import { AttachmentFile } from './AttachmentFile';
import type { MessageAttachmentsProps } from './types';
import { UploadProgress } from './UploadProgress';

/** The files of a message. */
export const MessageAttachments = deepMemo(function MessageAttachments({
  attachments,
  conversationId,
  containerStyle,
  onLongPress,
  ...look
}: MessageAttachmentsProps) {
  // Null, undefined and an empty list all end here, so no empty container takes up room.
  if (!attachments?.length) return null;
  // Keys join id and place: a file "a" that comes twice gets "a 0" and "a 1".
  return (
    <View style={containerStyle}>
      {attachments.map((attachment, place) => (
        <AttachmentFile
          // biome-ignore lint/suspicious/noArrayIndexKey: a mail can contain the same file twice
          key={`${attachment.id} ${place}`}
          {...look}
          attachment={attachment}
          onPress={navigateToLightBox(attachment, conversationId)}
          onLongPress={onLongPress}
        />
      ))}
      <UploadProgress attachmentIds={attachments.map(({ id }) => id)} />
    </View>
  );
});
