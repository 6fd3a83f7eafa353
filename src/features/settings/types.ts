import type { ChannelListItem } from '@/features/inbox/logic/channelListItems';
import type { BugReportCategory } from '@/model/bugReport';
import type { LocalAttachment } from '@/model/files';
import type { NotificationChannel } from '@/model/notification';

/** The profile as somebody edits it. */
export type ProfileDraft = {
  firstName: string;
  lastName: string;
  /** "+" and the calling code in front. */
  phone: string;
  /** Nothing while it is left as it is; null removes it. */
  picture?: LocalAttachment | null;
};

export type BugReportInput = {
  category?: BugReportCategory;
  /** One of the workspace by its own name, or a kind of channel. */
  channel?: ChannelListItem;
  /** Ids of colleagues. */
  members: string[];
  platform: NotificationChannel[];
  title: string;
  description: string;
  attachments: LocalAttachment[];
};
