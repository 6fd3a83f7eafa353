import type { BugReportCategory, BugReportRequest } from '@/model/bugReport';
import type { BugReportInput } from '../types';

/** The fields of the chosen category. Values entered for another category before are left out. */
function createCategoryData(
  category: BugReportCategory,
  { channel, members, platform }: BugReportInput,
): BugReportRequest['categoryData'] {
  switch (category) {
    case 'MESSAGING':
      // Despite its name, the platform expects the type of the channel here too.
      return { category, channelId: channel?.channel };
    case 'MESSAGING_SETUP':
      return { category, channelType: channel?.channel };
    case 'NOTIFICATIONS':
      return { category, userIds: members, channels: platform };
    default:
      return { category };
  }
}

export const createBugReport = (input: BugReportInput, fileIds: string[]): BugReportRequest => ({
  title: input.title,
  description: input.description,
  bugReportAttachmentIds: fileIds,
  categoryData: createCategoryData(input.category ?? 'OTHER', input),
});
