import { isAudio, isImage, isPDF, isVideo } from '@/model/fileKinds';
import type { MessageAttachment } from '@/model/timeline';
import type { AttachmentsVariant } from './types';

type Kind = 'pdf' | 'image' | 'video' | 'audio' | 'document';

export const isInBubble = (variant: AttachmentsVariant) => variant === 'default' || variant === 'reply';

/** How a file is shown. Mails and templates show documents as a row, without a preview. */
export function getKind({ fileName, contentType }: Partial<MessageAttachment>, variant: AttachmentsVariant): Kind {
  if (isInBubble(variant) && isPDF(fileName, contentType)) return 'pdf';
  if (isImage(fileName, contentType)) return 'image';
  if (isVideo(fileName, contentType)) return 'video';
  return isAudio(contentType) ? 'audio' : 'document';
}
