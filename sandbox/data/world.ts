import type {
  ContactAttribute,
  ContactAttributeDisplayPreference,
  ContactAttributeValue,
  ContactHandle,
  ContactListReference,
} from '../../src/model/contact';
import type {
  ConversationLabelNode,
  ConversationLastActivity,
  ConversationStatusValue,
  ConversationTypeValue,
  InboxReference,
  MessageChannel,
  SnoozeReminder,
} from '../../src/model/conversation';
import type { DraftKey } from '../../src/model/draft';
import type { StoredFile } from '../../src/model/files';
import type { Member, MobileNumber } from '../../src/model/people';
import type { CustomerReview, ReviewConfigEntry } from '../../src/model/review';
import type { ProsemirrorNode } from '../../src/model/richText';
import type { SnoozePreset } from '../../src/model/snooze';
import type { TeamchatTimelineItem } from '../../src/model/teamChat';
import type { MessageTemplate } from '../../src/model/template';
import type { TimelineObject } from '../../src/model/timeline';
import type { WorkflowRunStatus } from '../../src/model/workflow';
import { buildWorld } from './build/buildWorld';

/** A user who can sign in. The first account belongs to all workspaces. */
export type Account = {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  /** The claim that contains the user's id for push notifications. */
  publicUserLoginId: string;
  /** What can be tried with this user. Empty for users whom the sign-in page does not offer. */
  about: string;
};

/** A user within a workspace. `id` and `globalId` are always different, so that mixing them up causes an error. */
export type SandboxMember = Member & {
  accountId: string;
  language: string;
  mobileNumber: MobileNumber | null;
};

export type SandboxInbox = InboxReference & {
  /** Members who have muted the inbox's counter. */
  mutedBy: Set<string>;
};

export type SandboxFile = StoredFile & {
  /**
   * The content, or a function that generates it when it is first needed, since a start would otherwise draw hundreds
   * of pictures. `addDemoFile` creates such files.
   */
  bytes: Uint8Array | (() => Uint8Array);
  blurhash?: string | null;
};

export type LibraryRecord = {
  id: string;
  name: string;
  type: 'FILE' | 'DIRECTORY';
  parentNodeId: string | null;
  fileId?: string;
};

export type ContactRecord = {
  id: string;
  firstName: string | null;
  lastName: string | null;
  gender: 'MALE' | 'FEMALE' | 'DIVERSE' | null;
  profileImageUrl: string | null;
  handles: ContactHandle[];
  attributes: ContactAttributeValue[];
  listIds: string[];
  /** The language in which the contact writes. By default the company's. */
  language?: 'de' | 'en';
};

/** A conversation with the ids of what it refers to. `toConversation` makes the record that clients receive. */
export type ConversationRecord = {
  id: string;
  type: ConversationTypeValue;
  status: ConversationStatusValue;
  inboxId: string;
  channelId: string;
  contactId: string;
  contactHandleId: string;
  assignedUserIds: string[];
  labelIds: string[];
  highlighted: boolean;
  unreadCount: number;
  lastActivity: ConversationLastActivity;
  snoozedUntil: string | null;
  snoozeReminder: SnoozeReminder | null;
  openUntil: string | null;
  /** The time of the oldest customer message without an answer. */
  waitingSince: string | null;
  mailSubject: string | null;
  /** True if this mail conversation can no longer be answered. */
  closedForAnswers: boolean;
};

export type DraftRecord = {
  id: string;
  memberId: string;
  key: DraftKey;
  group: 'MESSAGE' | 'NOTE';
  lastModifiedAt: string;
  body:
    | { type: 'TEXT_MESSAGE'; payload: string; subject: string | null; fileIds: string[]; replyTo: string | null }
    | {
        type: 'WHATS_APP_TEMPLATE_MESSAGE';
        templateId: string;
        variableValues: string[];
        headerFileId: string | null;
        dynamicUrlButtonSuffixes: string[];
      }
    | { type: 'NOTE'; content: ProsemirrorNode };
};

type ReviewRecord = CustomerReview & { configId: string };

export type ChatRecord = {
  id: string;
  type: 'DIRECT' | 'GROUP';
  name: string | null;
  description: string | null;
  visibilityStatus: 'PUBLIC' | 'CLOSED' | null;
  ownerId: string | null;
  /** A user's chat with themself contains only one id. */
  memberIds: string[];
  createdAt: string;
  mutedBy: Set<string>;
  archivedBy: Set<string>;
};

/** An item of a team chat. For replies, `parentId` is the thread's id. Items are in order, oldest first. */
export type ChatItem = {
  id: string;
  chatId: string;
  parentId: string | null;
  type: TeamchatTimelineItem['type'];
  createdAt: string;
  editedAt: string | null;
  authorId: string;
  text: string;
  fileIds: string[];
  reactions: { emojiUnicode: string; memberId: string }[];
  /** Members who have not read it yet. Never contains the author. */
  unreadBy: Set<string>;
  /** Only for shared messages and conversations. */
  sharedConversationId?: string;
  sharedMessageId?: string;
  /** Only for changes of the members. */
  changedMemberIds?: string[];
  action?: 'JOINED' | 'LEFT';
};

/** `template`: a copy in which the campaign's own fields are replaced by wildcards. */
export type CampaignRecord = {
  id: string;
  name: string;
  createdAt: string;
  scheduledAt: string;
  createdById: string;
  receivers: number;
  template: MessageTemplate;
  values: string[];
  urlSuffix: string;
};

export type WorkflowRecord = { id: string; name: string; isManual: boolean };

export type WorkflowRunRecord = {
  id: string;
  workflowId: string;
  contactId: string;
  status: WorkflowRunStatus;
  startedAt: string;
};

export type WorkspaceData = {
  id: string;
  globalId: string;
  name: string;
  logoUrl: string;
  members: Map<string, SandboxMember>;
  inboxes: Map<string, SandboxInbox>;
  channels: Map<string, MessageChannel>;
  labels: Map<string, ConversationLabelNode>;
  contacts: Map<string, ContactRecord>;
  contactLists: Map<string, ContactListReference>;
  contactAttributes: Map<string, ContactAttribute>;
  displayPreferences: ContactAttributeDisplayPreference[];
  conversations: Map<string, ConversationRecord>;
  /** By conversation id. The oldest entry is first. */
  timelines: Map<string, TimelineObject[]>;
  /** The formatted texts of notes, by note id. Those of the demo data are not stored but created for each answer. */
  noteDocuments: Map<string, ProsemirrorNode>;
  templates: Map<string, MessageTemplate>;
  drafts: Map<string, DraftRecord>;
  snoozePresets: SnoozePreset[];
  files: Map<string, SandboxFile>;
  library: Map<string, LibraryRecord>;
  reviewConfigs: Map<string, ReviewConfigEntry>;
  reviews: Map<string, ReviewRecord>;
  campaigns: Map<string, CampaignRecord>;
  workflows: Map<string, WorkflowRecord>;
  workflowRuns: Map<string, WorkflowRunRecord>;
  chats: Map<string, ChatRecord>;
  /** By chat id, including replies. The oldest item is first. */
  chatItems: Map<string, ChatItem[]>;
};

type Invitation = { id: string; accountId: string; workspaceId: string };

export type World = {
  accounts: Map<string, Account>;
  workspaces: Map<string, WorkspaceData>;
  /** Open invitations to workspaces. */
  invitations: Map<string, Invitation>;
  /** Returns a new id that begins with its kind, such as "message-1042". */
  nextId: (kind: string) => string;
};

export type WorldOptions = { size?: 'normal' | 'large'; now?: number };

/** Creates the demo data. It is the same at every start, except for the times, which depend on `now`. */
export function createWorld({ size = 'normal', now = Date.now() }: WorldOptions = {}): World {
  return buildWorld(size, now);
}
