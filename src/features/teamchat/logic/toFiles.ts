import type { TeamchatAttachment, TeamchatTimelineItem } from '@/model/teamChat';

/** The files of a message as lists of files have them: by themselves they do not tell who has sent them, and when. */
export const toFiles = ({
  attachments,
  createdAt,
  createdByUser,
}: Pick<TeamchatTimelineItem, 'attachments' | 'createdAt' | 'createdByUser'>): TeamchatAttachment[] =>
  (attachments ?? []).map((file) => ({ ...file, createdAt, createdByUser }));
