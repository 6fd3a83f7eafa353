import type { MessageAttachment, MessageSender } from '../../src/model/timeline';
import type { SandboxFile } from './world';

export const toAttachment = (
  file: SandboxFile,
  messageId: string,
  sentAt: string,
  sentBy: MessageSender | null,
  transcriptionText: string | null = null,
): MessageAttachment => ({
  id: `${messageId}-${file.id}`,
  fileId: file.id,
  messageId,
  fileName: file.name,
  contentType: file.contentType,
  absoluteFileUrl: file.fileUrl,
  fileUrl: file.fileUrl,
  thumbnailUrl: file.contentType.startsWith('image/') ? file.fileUrl : null,
  blurhash: file.blurhash ?? null,
  transcriptionText,
  storageType: 'CDN',
  sentAt,
  createdAt: sentAt,
  sentBy,
});
