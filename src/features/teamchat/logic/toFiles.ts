import type { TeamchatAttachment, TeamchatTimelineItem } from '@/model/teamChat';

/** The files of a message, with its author and time added, as lists of files need them. */
export const toFiles = ({
  attachments,
  createdAt,
  createdByUser,
}: Pick<TeamchatTimelineItem, 'attachments' | 'createdAt' | 'createdByUser'>): TeamchatAttachment[] =>
  (attachments ?? []).map((file) => ({ ...file, createdAt, createdByUser }));
