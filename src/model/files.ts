/** The purpose of an uploaded file. */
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
  /** If set, the same as `name`. */
  filename?: string;
  /** The file's address on this device. */
  uri: string;
  /** MIME type. */
  type: string;
  /** The MIME type under the name that stored files use for it. */
  contentType?: string;
  size?: number;
  /** The id of a file that is already on the platform, and so need not be uploaded. */
  fileId?: string;
  isVoiceMessage?: boolean;
  /** For recordings: the length in milliseconds and the volume over time. */
  meta?: { duration: number; metering: number[] };
  /** Set for GIFs. `id` is then the id at the GIF service. */
  variant?: 'giphy';
};
