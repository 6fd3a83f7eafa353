/*
 * Describes a bug report and the additional data that each category allows.
 */
import type { NotificationChannel } from './notification';

export const BugReportCategories = {
  messaging: 'MESSAGING',
  contactImport: 'CONTACT_IMPORT',
  messagingSetup: 'MESSAGING_SETUP',
  other: 'OTHER',
  review: 'REVIEW',
  notifications: 'NOTIFICATIONS',
} as const;
export type BugReportCategory = (typeof BugReportCategories)[keyof typeof BugReportCategories];

/**
 * `category` decides which other fields `categoryData` may have. The union repeats the values of
 * `BugReportCategories` as plain texts, so a new category must be added in both places.
 */
export type BugReportRequest = {
  title: string;
  description: string;
  bugReportAttachmentIds: string[];
  /** `channelId` contains the channel's type, not its id. */
  categoryData:
    | { category: 'MESSAGING'; channelId?: string }
    | { category: 'MESSAGING_SETUP'; channelType?: string }
    | { category: 'NOTIFICATIONS'; userIds?: string[]; channels?: NotificationChannel[] }
    | { category: 'CONTACT_IMPORT' | 'REVIEW' | 'OTHER' };
};
