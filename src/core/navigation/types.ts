import type { AsyncConfirmParams, ConfirmParams } from '@/design/confirm/types';
import type { ModalParams } from '@/design/modals/types';
import type { MessageQuickActionsParams, QuickActionsParams } from '@/design/quickActions/types';
import type {
  CountryEntry,
  MultiSelectParams,
  PickerResult,
  SelectOption,
  SingleSelectParams,
} from '@/design/select/types';
import type { BugReportInput, ProfileDraft } from '@/features/settings/types';
import type { BugReportCategory } from '@/model/bugReport';
import type { Contact } from '@/model/contact';
import type {
  Conversation,
  ConversationStatusValue,
  ConversationTypeValue,
  MessageChannel,
} from '@/model/conversation';
import type { TemplateDraft } from '@/model/draft';
import type { LocalAttachment } from '@/model/files';
import type { NotificationChannel } from '@/model/notification';
import type { ReviewConfigEntry } from '@/model/review';
import type { MessageTemplate, TemplateHeaderTypeValue } from '@/model/template';
import type { MessageAttachment, TimelineMessage } from '@/model/timeline';
import type { ManualWorkflow } from '@/model/workflow';

/** Screens hand their result back through a callback among their parameters. */
type Select<Value> = { onSelect?: (value: Value) => void };

export type ChatRouteParams = {
  conversationId?: string;
  page?: number;
  messageId?: string;
  attachmentId?: string;
  isFromSearch?: boolean;
  isNestedChat?: boolean;
  /** The composer's mode: a message, unless told otherwise. */
  initialInputType?: 'CONTENT' | 'NOTE';
  isFromDraftsOverview?: boolean;
  channel?: Partial<MessageChannel> & { id: string };
  name?: string;
  contactId?: string;
  type?: Conversation['type'];
  contactEmail?: string;
};

export type TeamchatChatRouteParams = {
  id?: string;
  type?: 'group' | 'direct';
  isNestedChat?: boolean;
  messageId?: string;
  attachmentId?: string;
  threadId?: string;
  conversationId?: string;
  inboxId?: string;
  channel?: { id?: string };
};

export type TabRouteParams = {
  Home: undefined | { screen: 'Inbox'; params?: InnerRouteParams['Inbox'] };
  'Team Chat': undefined;
  Reviews: undefined;
  Profile: undefined;
};

export type FullScreenRouteParams = {
  Main: undefined | { screen: TabRoute; params?: object };
  Chat: ChatRouteParams;
  Drafts: undefined;
  Attachments: {
    attachment?: MessageAttachment;
    attachments?: MessageAttachment[];
    conversationId?: string;
    variant?: string;
  };
  Search: { searchType?: string; conversationId?: string } | undefined;
  TeamchatChat: TeamchatChatRouteParams;
};

export type BottomSheetRouteParams = {
  ChangeCampaignDate: { id: string; onSaved?: (date: Date) => void };
  SelectPlatform: { selected?: NotificationChannel[] } & Select<NotificationChannel[]>;
  SelectBugReportCategory: Select<BugReportCategory>;
  Sender: { name?: string; type?: string };
  Confirm: ConfirmParams;
  AsyncConfirm: AsyncConfirmParams;
  SelectAttachments: { selected?: LocalAttachment[] } & Select<LocalAttachment[]>;
  DownloadProgress: { attachment: MessageAttachment };
  MessageQuickActions: MessageQuickActionsParams;
  QuickActions: QuickActionsParams;
  Modal: ModalParams;
  SingleSelectBottomSheet: SingleSelectParams;
  SnoozeOverview: { conversationId: string };
  ConversationExport: { conversationId: string; defaultEmail?: string; onAfterExport?: () => void };
};

export type StackModalRouteParams = {
  CustomSnooze: { initialValue?: string; onSnooze?: (date: Date) => void };
  WorkspaceSwitcher: { activeWorkspaceId?: string } & Select<string>;
  ContactProfile: { contactId: string; conversationId?: string };
  Campaigns: { id?: string } | undefined;
  EditContactProfile: { contactId: string; conversationId?: string };
  RecentConversations: { id: string; fromConversationId?: string };
  Workflows: { id: string; variant?: string };
  Notes: { contactId: string; conversationId?: string };
  ChatAttachments: { id: string };
  ComposeTemplate: {
    conversationId: string;
    template: MessageTemplate;
    /** Whose review link goes into the message. */
    reviewConfigId?: string;
    /** What was filled in before the app stopped. */
    draftTemplate?: Pick<TemplateDraft, 'headerFileId' | 'variableValues' | 'dynamicUrlButtonSuffixes'>;
  };
  SelectTemplate: {
    conversationId: string;
    variant?: 'default' | 'whats_app' | 'whats_app_closed';
  };
  InboxSettings: undefined;
  CreateConversation: undefined;
  AddContact: {
    /** `query` finds the new contact; `username` is the name as it was typed. */
    onAdded: (contact: Contact & { username?: string; query: string }) => void;
    /** Gets the address that a contact has already. */
    onContactExistsError: (address: string) => void;
  };
  AssignLabels: { ids: string[] };
  AssignMembers: { ids: string[] };
  MoveConversation: { ids: string[] };
  Filters: undefined;
  ShareToTeamchat: {
    id?: string;
    /** Of a single file only its message's id is known. */
    message?: Pick<TimelineMessage, 'id' | 'attachments'> & Partial<TimelineMessage>;
    conversation?: Partial<Omit<Conversation, 'snoozeReminder'>>;
    isForwardConversation?: boolean;
  };
  BugReport: undefined;
  Language: undefined;
  AppIcon: undefined;
  Theme: undefined;
  NotificationSettings: undefined;
  /** What somebody has typed before, when it could not be saved. */
  EditProfile: { draft: ProfileDraft } | undefined;
  Reactions: { id?: string; messageId: string; variant: 'note' | 'inbox' | 'v2teamchat'; contactId?: string };
  TransferOwnership: { id: string };
  NewMessage: undefined;
  About: { id: string; type: 'group' | 'direct' };
  Media: { id: string };
  Privacy: { id: string };
  Information: { id: string };
  Members: { id: string };
  InviteMembers: { id: string };
  Thread: {
    id: string;
    threadId?: string;
    type?: 'group' | 'direct';
    messageId?: string;
    attachmentId?: string;
  };
  SingleSelect: SingleSelectParams;
  MultiSelect: MultiSelectParams;
  SelectText: { text: string };
  SelectCountryCode: Select<CountryEntry>;
  SelectCorvalineAttachments: {
    /** Ids of the files that are ticked from the start. Others may be among them. */
    selected?: string[];
    variant?: 'single' | 'multiple';
    filter?: TemplateHeaderTypeValue;
    onSelect?: (files: LocalAttachment[], unticked: string[]) => void;
  };
  SelectGif: Select<LocalAttachment>;
  SelectManualWorkflow: { conversationId?: string; contactId?: string } & Select<ManualWorkflow & { pending: boolean }>;
  /** "wait": the picker stays until `onSelect` has finished. */
  SelectReviewConfig: {
    conversationId?: string;
    title?: string;
    variant?: 'optimistic' | 'wait';
    onSelect?: (config: ReviewConfigEntry) => unknown;
  };
  ContactList: { selectedLists?: string[] } & Select<{ ids: string[] }>;
  FiltersLabels: { selectedLabels?: SelectOption[] } & Select<SelectOption[]>;
  FiltersMembers: { selectedMembers?: string[] } & Select<PickerResult>;
  FiltersChannels: { selectedChannels?: ConversationTypeValue[] } & Select<PickerResult<ConversationTypeValue>>;
  BugReportMembers: { selectedMembers?: string[] } & Select<string[]>;
  /** "added" offers the workspace's own channels, "all" the kinds that there are. */
  BugReportChannel: { variant?: 'added' | 'all' } & Select<BugReportInput['channel']>;
};

/** The first screens inside the tabs; the inbox keeps one page for each status. */
export type InnerRouteParams = {
  Inbox: { status?: ConversationStatusValue } | undefined;
  /** Not "Main": it would take what is meant for the frame of the tabs. */
  ReviewList: undefined;
  Review: { id: string };
  Overview: undefined;
  Directs: undefined;
  /** Each thread or chat that is named has a screen of its own. */
  Threads: { threadId?: string; id?: string; inboxId?: string; channel?: { id?: string } } | undefined;
};

export type AuthorizedRouteParams = FullScreenRouteParams & BottomSheetRouteParams & StackModalRouteParams;

/** Only there when the phone opens the app as its share target. */
export type ShareRouteParams = { Share: { conversationId: string } };

export type RouteParams = AuthorizedRouteParams & TabRouteParams & InnerRouteParams & ShareRouteParams;
export type RouteName = keyof RouteParams;
export type TabRoute = keyof TabRouteParams;
