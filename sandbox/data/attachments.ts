/*
 * Turns a file of the sandbox into the shapes that clients know. `toStoredFile` leaves out the
 * content and the blurhash, while `toAttachment` combines the file with the message that carries
 * it and adds the preview.
 */
import type { StoredFile } from '../../src/model/files';
import type { MessageAttachment, MessageSender } from '../../src/model/timeline';
import type { SandboxFile } from './world';

/** The file in the form that clients receive. They load its content from its address. */
export const toStoredFile = ({ bytes, blurhash, ...file }: SandboxFile): StoredFile => file;

/** Only pictures have a preview. */
export const toPreview = ({ contentType, fileUrl, blurhash = null }: SandboxFile) => ({
  thumbnailUrl: contentType.startsWith('image/') ? fileUrl : null,
  blurhash,
});

type Sent = { messageId: string; sentAt: string; sentBy: MessageSender | null; transcriptionText?: string | null };

/**
 * The id joins message and file, so one file sent in two messages gives two attachments with
 * different ids and the same `fileId`.
 */
export const toAttachment = (
  file: SandboxFile,
  { messageId, sentAt, sentBy, transcriptionText = null }: Sent,
): MessageAttachment => ({
  id: `${messageId}-${file.id}`,
  fileId: file.id,
  messageId,
  fileName: file.name,
  contentType: file.contentType,
  absoluteFileUrl: file.fileUrl,
  fileUrl: file.fileUrl,
  ...toPreview(file),
  transcriptionText,
  storageType: 'CDN',
  sentAt,
  createdAt: sentAt,
  sentBy,
});
