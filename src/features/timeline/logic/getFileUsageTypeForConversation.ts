import { type FileUsageType, FileUsageTypes } from '@/model/files';
import type { CustomerChannel } from '@/model/MESSAGE_CHANNEL_LIST';

const fileUsageTypeByConversationType: Readonly<Record<string, FileUsageType>> = {
  MAIL: FileUsageTypes.mail,
  TELEGRAM: FileUsageTypes.telegram,
  INSTAGRAM: FileUsageTypes.instagram,
  FACEBOOK_MESSENGER: FileUsageTypes.facebook,
  WHATS_APP: FileUsageTypes.whatsApp,
  GOOGLE_BUSINESS_MESSAGING: FileUsageTypes.google,
  // For these two the platform expects the type of mails too, although there is one for SMS.
  SMS: FileUsageTypes.mail,
  LIVE_CHAT: FileUsageTypes.mail,
} satisfies Record<CustomerChannel, FileUsageType>;

/** The type of use that an upload has to name. Unknown channels use that of mails. */
export const getFileUsageTypeForConversation = (type?: string | null): FileUsageType =>
  fileUsageTypeByConversationType[type ?? ''] ?? FileUsageTypes.mail;
