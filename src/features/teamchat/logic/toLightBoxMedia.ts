import type { TeamchatAttachment } from '@/model/teamChat';
import type { MessageAttachment } from '@/model/timeline';

/** Converts files to the type that the lightbox shows. */
export const toLightBoxMedia = (attachments: readonly TeamchatAttachment[]): MessageAttachment[] =>
  attachments.map(({ createdByUser: _, createdAt = '', ...file }) => ({
    ...file,
    createdAt,
    sentAt: createdAt,
    fileId: file.id,
    messageId: '',
    absoluteFileUrl: file.fileUrl,
    storageType: 'FILE',
  }));
