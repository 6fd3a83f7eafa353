import type { TeamchatAttachment, TeamchatTimelineItem } from '@/model/teamChat';

/** The files of a message, with its time, by which lists of files are sorted. */
export const toFiles = ({
  attachments,
  createdAt,
}: Pick<TeamchatTimelineItem, 'attachments' | 'createdAt'>): TeamchatAttachment[] =>
  (attachments ?? []).map((file) => ({ ...file, createdAt }));
