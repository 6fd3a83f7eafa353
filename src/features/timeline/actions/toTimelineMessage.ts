/*
 * Builds the timeline entry for a message written on this phone, from the message's own fields and
 * what the store holds. The conversation's type, given or looked up, decides between a mail entry
 * and a chat entry, which share one set of fields. The signed-in user becomes the sender of the
 * entry and of its attachments. The store is only read here: adding the result to the timeline is
 * up to the caller.
 */
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import type { ConversationTypeValue } from '@/model/conversation';
import type { LocalAttachment } from '@/model/files';
import type { MessageAttachment, MessageSender, TimelineMail, TimelineMessage } from '@/model/timeline';
import { getChatMessage } from '../state/selectors';

/**
 * Without a signed-in user the fields become empty strings, so an entry still has a sender.
 */
function getOwnSender(): MessageSender {
  const user = getSignedInUser(store.getState());
  // Spreading an absent user gives an empty object, so the destructuring does not throw.
  const { profilePicture } = { ...user } as { profilePicture?: string | null };
  return {
    id: user?.id ?? '',
    firstName: user?.firstName ?? '',
    lastName: user?.lastName ?? '',
    messageSource: 'USER',
    profilePictureUrl: profilePicture || user?.profilePictureUrl || '',
  };
}

type Sent = { messageId: string; at: string; by: MessageSender };

/**
 * The local uri serves as both URLs, as the file has no other address here.
 */
const toMessageAttachment = (file: LocalAttachment, { messageId, at, by }: Sent): MessageAttachment => ({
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
  sentBy: by,
});

export type LocalMessage = {
  id: string;
  conversationId: string;
  /** As the inbox knows it, unless given. */
  type?: ConversationTypeValue;
  /** Now, unless given. */
  timestamp?: string;
  text?: string;
  subject?: string;
  attachments?: readonly LocalAttachment[];
  /** The message that is answered. */
  replyTo?: string | null;
};

/** An entry as the timeline shows it until the platform has stored the message. */
export function toTimelineMessage(message: LocalMessage): TimelineMessage | TimelineMail {
  // A null replyTo stays null, because defaults apply to undefined only.
  const { id, conversationId, text = '', subject = '', attachments = [], replyTo } = message;
  const state = store.getState();
  const type = message.type ?? getInboxConversationType(state, conversationId).type;
  const by = getOwnSender();
  // Read once, so that the entry and its attachments carry the same time.
  const at = message.timestamp ?? new Date().toISOString();
  const entry = {
    id,
    timestamp: at,
    subject,
    htmlUrl: '',
    attachments: attachments.map((file) => toMessageAttachment(file, { messageId: id, at, by })),
    deliveryStatus: 'SENT',
    readStatus: 'READ',
    messageSource: 'USER',
    sentBy: by,
    sentBySource: by,
    detailedSendError: null,
  } as const;
  // A mail entry leaves here, so replyTo has no effect on it.
  if (type === 'MAIL') return { ...entry, timelineType: 'MAIL', excerpt: text, text };

  // An answered message that the store does not hold gives null, and the entry appears without a
  // quotation.
  const answered = replyTo ? getChatMessage(state, conversationId, replyTo) : undefined;
  return {
    ...entry,
    timelineType: 'MESSAGE',
    payload: text,
    conversationType: type,
    repliedToMessage: answered ? ({ ...answered } as TimelineMessage) : null,
    reactions: [],
    forwarded: false,
  };
}
