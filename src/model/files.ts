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

/** The ids of the stored files, in upload order. */
export type FileUploadResult = { fileIds: string[] };

/** A file or folder of the workspace's library. */
export type FileSystemNode = {
  id: string;
  name: string;
  type: 'FILE' | 'DIRECTORY';
  parentNodeId?: string | null;
  fileId?: string | null;
  fileUrl?: string | null;
  contentType?: string | null;
  thumbnailUrl?: string | null;
  blurhash?: string | null;
};

/** A file chosen for sending, before its upload. */
export type LocalAttachment = {
  id: string;
  name: string;
  filename?: string;
  /** Where its bytes are on this device. */
  uri: string;
  /** MIME type. */
  type: string;
  /** MIME type, as stored files name it. */
  contentType?: string;
  size?: number;
  /** Already stored: nothing is sent, the id is used again. */
  fileId?: string;
  isVoiceMessage?: boolean;
  /** Of a recording: milliseconds and input levels. */
  meta?: { duration: number; metering: number[] };
  /** A GIF, whose `id` the GIF service knows. */
  variant?: 'giphy';
};
