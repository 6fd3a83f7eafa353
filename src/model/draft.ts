import type { InboxReference } from './conversation';
import type { StoredFile } from './files';
import type { ProsemirrorNode } from './richText';
import type { MessageTemplate } from './template';
import type { TimelineMail, TimelineMessage, TimelineNote } from './timeline';

/** What a draft belongs to: a conversation, or the handle and channel with which a new conversation would begin. */
export type DraftKey = { conversationId: string } | { contactHandleId: string; channelId: string };

/** The key as one text: two keys for the same draft give the same. */
export const toSlot = (key: DraftKey) =>
  'conversationId' in key ? key.conversationId : `${key.channelId} ${key.contactHandleId}`;

export type DraftGroup = 'MESSAGE' | 'NOTE';

/** The recipient of a draft or a sent message. */
export type DraftRecipient = {
  type: 'CONVERSATION' | 'CHANNEL_AND_CONTACT_HANDLE';
  conversation?: { id: string } | null;
  inbox: InboxReference;
  channel: { id: string; type: string };
  contact: { id: string; displayName: string };
  contactHandle: { id: string };
};

type DraftBase = {
  id: string;
  group: DraftGroup;
  lastModifiedAt: string;
  /** The text of a message. For other kinds a preview. */
  payload: string;
  recipient: DraftRecipient;
};

export type TextDraft = DraftBase & {
  type: 'TEXT_MESSAGE';
  subject?: string | null;
  replyTo?: string | null;
  files: StoredFile[];
};

export type TemplateDraft = DraftBase & {
  type: 'WHATS_APP_TEMPLATE_MESSAGE';
  template: MessageTemplate;
  /** In the order of the placeholders; "" if a value is empty. */
  variableValues: string[];
  headerFileId?: string | null;
  dynamicUrlButtonSuffixes: string[];
};

export type NoteDraft = DraftBase & { type: 'NOTE'; content: ProsemirrorNode };

export type Draft = TextDraft | TemplateDraft | NoteDraft;

export type WriteDraftDTO =
  | { type: 'TEXT_MESSAGE'; payload?: string; fileIds: string[]; subject?: string | null; replyTo?: string | null }
  | {
      type: 'WHATS_APP_TEMPLATE_MESSAGE';
      templateId: string;
      variableValues: string[];
      headerFileId?: string;
      dynamicUrlButtonSuffixes: string[];
    }
  | { type: 'NOTE'; content: ProsemirrorNode };

/** A message or note that the user has sent, and to whom. */
export type SentTimelineItem = {
  timelineObject: TimelineMessage | TimelineMail | TimelineNote;
  recipient: DraftRecipient;
};
