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
import type { MessageTemplate } from '../../src/model/template';
import type { TimelineObject } from '../../src/model/timeline';
import type { WorkflowRunStatus } from '../../src/model/workflow';
import { buildWorld } from './build/buildWorld';

/** Somebody who can sign in. The first account belongs to all workspaces. */
export type Account = {
  id: string;
  email: string;
  firstName: string;
  lastName: string;
  /** The claim with which the app registers for push. */
  publicUserLoginId: string;
  /** One line for the sign-in page: what this person shows best. */
  about: string;
};

/** A person inside one workspace. `id` and `globalId` are never equal, so that a mix-up shows. */
export type SandboxMember = Member & {
  accountId: string;
  language: string;
  mobileNumber: MobileNumber | null;
};

export type SandboxInbox = InboxReference & {
  /** Members for whom this inbox counts silently. */
  mutedBy: Set<string>;
};

export type SandboxFile = StoredFile & {
  /**
   * Made when first asked for, so that a start does not draw hundreds of pictures. `demoFile` (server/files) makes
   * such files, with pictures, PDFs, voice clips and films.
   */
  bytes: Uint8Array | (() => Uint8Array);
  blurhash?: string | null;
};

export type LibraryNode = {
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
};

/** What a conversation refers to is kept by id; `toConversation` makes the record that clients read. */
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
  /** The oldest customer message that nobody has answered. */
  waitingSince: string | null;
  mailSubject: string | null;
  /** A mail conversation that takes no more answers. */
  closedForAnswers: boolean;
};

export type DraftRecord = {
  id: string;
  memberId: string;
  slot: DraftKey;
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

export type ReviewRecord = CustomerReview & { configId: string };

export type ChatRecord = {
  id: string;
  type: 'DIRECT' | 'GROUP';
  name: string | null;
  description: string | null;
  visibilityStatus: 'PUBLIC' | 'CLOSED' | null;
  ownerId: string | null;
  /** One id in the direct of a person with themself. */
  memberIds: string[];
  createdAt: string;
  mutedBy: Set<string>;
  archivedBy: Set<string>;
};

/** An item of a team chat; a reply names its thread in `parentId`. Items stand oldest first. */
export type ChatItem = {
  id: string;
  chatId: string;
  parentId: string | null;
  type: 'MESSAGE' | 'INBOX_SHARED_MESSAGE' | 'INBOX_SHARED_CONVERSATION' | 'DELETED_THREAD_PARENT' | 'MEMBERS_CHANGED';
  createdAt: string;
  editedAt: string | null;
  authorId: string;
  text: string;
  fileIds: string[];
  reactions: { emojiUnicode: string; memberId: string }[];
  /** Members who have not read it yet; never the author. */
  unreadBy: Set<string>;
  /** For shared kinds. */
  sharedConversationId?: string;
  sharedMessageId?: string;
  /** For membership changes. */
  changedMemberIds?: string[];
  action?: 'JOINED' | 'LEFT';
};

/** `template`: a copy in which the campaign's own places are wildcards. */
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
  /** By conversation id, oldest entry first. */
  timelines: Map<string, TimelineObject[]>;
  /** Notes with their formatting, by note id; notes of the demo data have none and get it when asked. */
  noteDocuments: Map<string, ProsemirrorNode>;
  templates: Map<string, MessageTemplate>;
  drafts: Map<string, DraftRecord>;
  snoozePresets: SnoozePreset[];
  files: Map<string, SandboxFile>;
  library: Map<string, LibraryNode>;
  reviewConfigs: Map<string, ReviewConfigEntry>;
  reviews: Map<string, ReviewRecord>;
  campaigns: Map<string, CampaignRecord>;
  workflows: Map<string, WorkflowRecord>;
  workflowRuns: Map<string, WorkflowRunRecord>;
  chats: Map<string, ChatRecord>;
  /** By chat id, replies among the other items, oldest first. */
  chatItems: Map<string, ChatItem[]>;
};

export type Invitation = { id: string; accountId: string; workspaceId: string };

export type World = {
  accounts: Map<string, Account>;
  workspaces: Map<string, WorkspaceData>;
  /** Workspaces that an account may still join. */
  invitations: Map<string, Invitation>;
  /** A fresh id, as "m-10412": the kind shows in it, and none is given twice. */
  nextId: (kind: string) => string;
};

export type WorldOptions = { size?: 'normal' | 'large'; now?: number };

/** The demo company, the same at every start; only its times follow `now`. */
export function createWorld({ size = 'normal', now = Date.now() }: WorldOptions = {}): World {
  return buildWorld(size, now);
}
