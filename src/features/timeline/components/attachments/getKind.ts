import { isAudio, isImage, isPDF, isVideo } from '@/model/fileKinds';
import type { MessageAttachment } from '@/model/timeline';
import type { AttachmentsVariant } from './types';

type Kind = 'pdf' | 'image' | 'video' | 'audio' | 'document';

/** How a file is shown. Mails and templates show documents as a row, without a preview. */
export function getKind({ fileName, contentType }: Partial<MessageAttachment>, variant: AttachmentsVariant): Kind {
  const isInBubble = variant === 'default' || variant === 'reply';
  if (isInBubble && isPDF(fileName, contentType)) return 'pdf';
  if (isImage(fileName, contentType)) return 'image';
  if (isVideo(fileName, contentType)) return 'video';
  return isAudio(contentType) ? 'audio' : 'document';
}
