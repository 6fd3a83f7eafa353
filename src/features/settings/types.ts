import type { ChannelListItem } from '@/features/inbox/logic/channelListItems';
import type { BugReportCategory } from '@/model/bugReport';
import type { LocalAttachment } from '@/model/files';
import type { NotificationChannel } from '@/model/notification';

/** The values of the profile form. */
export type ProfileDraft = {
  firstName: string;
  lastName: string;
  /** With "+" and the calling code. */
  phone: string;
  /** A new picture. `null` removes the stored one, `undefined` keeps it. */
  picture?: LocalAttachment | null;
};

export type BugReportInput = {
  category?: BugReportCategory;
  /** A channel of the workspace, or a type of channel. */
  channel?: ChannelListItem;
  /** Ids of the colleagues who have the problem. */
  members: string[];
  /** The kinds of notifications that fail. */
  platform: NotificationChannel[];
  title: string;
  description: string;
  attachments: LocalAttachment[];
};
