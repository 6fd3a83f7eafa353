import { type FileUsageType, FileUsageTypes } from '@/model/files';

const fileUsageTypeByConversationType: Readonly<Record<string, FileUsageType>> = {
  MAIL: FileUsageTypes.mail,
  TELEGRAM: FileUsageTypes.telegram,
  INSTAGRAM: FileUsageTypes.instagram,
  FACEBOOK_MESSENGER: FileUsageTypes.facebook,
  WHATS_APP: FileUsageTypes.whatsApp,
  GOOGLE_BUSINESS_MESSAGING: FileUsageTypes.google,
};

/** The type of use that an upload has to name. All channels that are not in the table use that of mails, also SMS. */
export const getFileUsageTypeForConversation = (type?: string | null): FileUsageType =>
  fileUsageTypeByConversationType[type ?? ''] ?? FileUsageTypes.mail;
