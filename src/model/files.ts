/** What an uploaded file is for. */
export const FileUsageTypes = {
  profilePicture: 'USER_PROFILE_PICTURE',
  bugReport: 'BUG_REPORT_ATTACHMENT',
  attachment: 'ATTACHMENT_FILE',
  teamchat: 'TEAM_CHAT_ATTACHMENT',
  whatsAppHeader: 'WHATS_APP_HEADER_FILE',
  whatsApp: 'ATTACHMENT_WHATS_APP',
  facebook: 'ATTACHMENT_FACEBOOK_MESSENGER',
  telegram: 'ATTACHMENT_TELEGRAM',
  instagram: 'ATTACHMENT_INSTAGRAM',
  sms: 'ATTACHMENT_SMS',
  mail: 'ATTACHMENT_MAIL',
  google: 'ATTACHMENT_GOOGLE_BUSINESS_MESSAGING',
} as const;
export type FileUsageType = (typeof FileUsageTypes)[keyof typeof FileUsageTypes];

export type StoredFile = {
  id: string;
  name: string;
  contentType: string;
  fileUrl: string;
  createdAt: string;
  fileSizeBytes: number;
};
