import type { TeamchatAttachment, TeamchatUser } from '@/model/teamChat';

/** A file as the media viewers take it. */
export type OldAttachment = Pick<TeamchatAttachment, 'id' | 'contentType' | 'fileName'> & {
  createdAt?: string;
  location: string;
  sentBy?: TeamchatUser;
};

export const toOldAttachment = (
  { id, contentType, fileName, fileUrl }: TeamchatAttachment,
  createdAt?: string,
  sentBy?: TeamchatUser,
): OldAttachment => ({ id, contentType, fileName, createdAt, location: fileUrl, sentBy });

/** The entries of a chat's list of files know themselves who sent them. */
export const toOldAttachments = (attachments: readonly TeamchatAttachment[] = []) =>
  attachments.map((attachment) => toOldAttachment(attachment, attachment.createdAt, attachment.createdByUser));
