import type { SignedInUser } from '@/core/store/account/account';
import type { ConversationTypeValue } from '@/model/conversation';
import type { LocalAttachment } from '@/model/files';
import type { MessageAttachment, MessageSender, TimelineMail, TimelineMessage } from '@/model/timeline';

const toSender = (user?: SignedInUser): MessageSender => ({
  id: user?.id ?? '',
  firstName: user?.firstName ?? '',
  lastName: user?.lastName ?? '',
  messageSource: 'USER',
  profilePictureUrl: user?.profilePicture,
});

type Sent = { messageId: string; at: string; by: MessageSender };

/** Converts a file of this device to an attachment, as the timeline shows it. */
export const toMessageAttachment = (
  file: LocalAttachment,
  { messageId = '', at = '', by }: Partial<Sent> = {},
): MessageAttachment => ({
  id: file.id,
  fileId: file.id,
  messageId,
  fileName: file.filename || file.name,
  contentType: file.type || file.contentType || '',
  fileUrl: file.uri,
  absoluteFileUrl: file.uri,
  thumbnailUrl: null,
  blurhash: null,
  storageType: 'CDN',
  sentAt: at,
  createdAt: at,
  sentBy: by ?? null,
});

type LocalMessage = {
  id: string;
  /** The type of the conversation. */
  type?: ConversationTypeValue;
  timestamp: string;
  user?: SignedInUser;
  text?: string;
  subject?: string;
  attachments?: readonly LocalAttachment[];
  /** The message that is answered. */
  answered?: TimelineMessage;
};

/** The entry that the timeline shows while a message is being sent. */
export function toTimelineMessage(message: LocalMessage): TimelineMessage | TimelineMail {
  const { id, type = 'OTHER', timestamp, user, text = '', subject = '', attachments = [], answered } = message;
  const by = toSender(user);
  const entry = {
    id,
    timestamp,
    subject,
    htmlUrl: '',
    attachments: attachments.map((file) => toMessageAttachment(file, { messageId: id, at: timestamp, by })),
    // No tick until the platform has the message: it can wait for a new token or an upload for a long time.
    deliveryStatus: 'LOADING',
    readStatus: 'READ',
    messageSource: 'USER',
    sentBy: by,
    sentBySource: by,
  } as const;
  if (type === 'MAIL') return { ...entry, timelineType: 'MAIL', excerpt: text, text };
  return {
    ...entry,
    timelineType: 'MESSAGE',
    payload: text,
    conversationType: type,
    repliedToMessage: answered ?? null,
    reactions: [],
    forwarded: false,
  };
}
