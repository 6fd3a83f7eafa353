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
import type { Edits, NewContactFormValues } from '@/features/contacts/state/types';
import type { BugReportInput, ProfileDraft } from '@/features/settings/types';
import type { BugReportCategory } from '@/model/bugReport';
import type { Contact } from '@/model/contact';
import type { Conversation, ConversationStatusValue, ConversationTypeValue } from '@/model/conversation';
import type { TemplateDraft } from '@/model/draft';
import type { LocalAttachment } from '@/model/files';
import type { NotificationChannel } from '@/model/notification';
import type { ReviewConfigEntry } from '@/model/review';
import type { MessageTemplate, TemplateHeaderTypeValue } from '@/model/template';
import type { MessageAttachment, TimelineMessage } from '@/model/timeline';
import type { ManualWorkflow } from '@/model/workflow';

/** Picker screens return the chosen value by calling `onSelect`. */
type Select<Value> = { onSelect?: (value: Value) => void };

export type ChatRouteParams = {
  conversationId?: string;
  page?: number;
  messageId?: string;
  attachmentId?: string;
  isFromSearch?: boolean;
  /** What the composer writes at first. By default a message. */
  initialInputType?: 'CONTENT' | 'NOTE';
};

export type TeamchatChatRouteParams = {
  id?: string;
  type?: 'group' | 'direct';
  isNestedChat?: boolean;
  messageId?: string;
  attachmentId?: string;
};

export type TabRouteParams = {
  Home: undefined | { screen: 'Inbox'; params?: InnerRouteParams['Inbox'] };
  'Team Chat': undefined;
  Reviews: undefined | { screen: 'ReviewList'; pop: true };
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
    /** The team chat of the file. */
    chatId?: string;
    variant?: string;
  };
  Search: { conversationId?: string } | undefined;
  TeamchatChat: TeamchatChatRouteParams;
};

export type BottomSheetRouteParams = {
  ChangeCampaignDate: { id: string; onSaved?: (date: Date) => void };
  SelectPlatform: { selected?: NotificationChannel[] } & Select<NotificationChannel[]>;
  SelectBugReportCategory: Select<BugReportCategory>;
  Sender: { name?: string; type?: string } | undefined;
  Confirm: ConfirmParams;
  AsyncConfirm: AsyncConfirmParams;
  SelectAttachments: { selected?: LocalAttachment[]; onCamera?: (isOpen: boolean) => void } & Select<LocalAttachment[]>;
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
  ContactProfile: { contactId: string; conversationId: string };
  Campaigns: undefined;
  EditContactProfile: {
    contactId: string;
    conversationId: string;
    /** Changes that could not be saved, to be shown in the form again. */
    edits?: Edits;
  };
  RecentConversations: { id: string; fromConversationId: string };
  Workflows: { id: string; variant?: string };
  Notes: { contactId: string; conversationId: string };
  ChatAttachments: { id: string };
  ComposeTemplate: {
    conversationId: string;
    template: MessageTemplate;
    /** The review settings whose link is inserted into the message. */
    reviewConfigId?: string;
    /** Values that the user had filled in before the app was closed. */
    draftTemplate?: Pick<TemplateDraft, 'headerFileId' | 'variableValues' | 'dynamicUrlButtonSuffixes'>;
  };
  SelectTemplate: {
    conversationId: string;
    variant?: 'default' | 'whats_app' | 'whats_app_closed';
  };
  InboxSettings: undefined;
  CreateConversation: undefined;
  AddContact: {
    /** `query`: a text that finds the new contact. `username`: the name as the user typed it. */
    onAdded: (contact: Contact & { username?: string; query: string }) => void;
    /** Called with the address if another contact already has it. */
    onContactExistsError: (address: string) => void;
    /** Values that could not be saved, to be shown in the form again. */
    edits?: NewContactFormValues;
  };
  AssignLabels: { ids: string[] };
  /** `leaving`: the key of an open conversation, to close it if this user hands it over and so loses the access. */
  AssignMembers: { ids: string[]; leaving?: string };
  /** `leaving`: the key of an open conversation, to close it if it is moved to an inbox without access for this user. */
  MoveConversation: { ids: string[]; leaving?: string };
  Filters: undefined;
  ShareToTeamchat: {
    id?: string;
    /** When a single file is opened, only the id of its message is known. */
    message?: Pick<TimelineMessage, 'id' | 'attachments'> & Partial<TimelineMessage>;
    conversation?: Partial<Omit<Conversation, 'snoozeReminder'>>;
    isForwardConversation?: boolean;
  };
  BugReport: undefined;
  Language: undefined;
  AppIcon: undefined;
  Theme: undefined;
  NotificationSettings: undefined;
  /** `edits`: changes that could not be saved, to be shown in the form again. */
  EditProfile: { edits: ProfileDraft } | undefined;
  Reactions: { id?: string; messageId: string; variant: 'note' | 'inbox' | 'v2teamchat'; contactId?: string };
  TransferOwnership: { id: string };
  NewMessage: undefined;
  About: { id: string; type: 'group' | 'direct' };
  Media: { id: string };
  Privacy: { id: string };
  /** `edits`: changes that could not be saved, to be shown in the form again. */
  Information: { id: string; edits?: { name?: string; description?: string } };
  Members: { id: string };
  InviteMembers: { id: string };
  Thread: {
    id: string;
    threadId: string;
    messageId?: string;
    attachmentId?: string;
  };
  SingleSelect: SingleSelectParams;
  MultiSelect: MultiSelectParams;
  SelectText: { text: string };
  SelectCountryCode: Select<CountryEntry>;
  SelectCorvalineAttachments: {
    /** Ids of the selected files. Some of them may not be in the list that this screen shows. */
    selected?: string[];
    variant?: 'single' | 'multiple';
    filter?: TemplateHeaderTypeValue;
    onSelect?: (files: LocalAttachment[], unticked: string[]) => void;
  };
  SelectGif: Select<LocalAttachment>;
  SelectManualWorkflow: { conversationId?: string; contactId?: string } & Select<ManualWorkflow & { pending: boolean }>;
  SelectReviewConfig: {
    title?: string;
    /**
     * "wait": the screen stays open until `onSelect` has resolved. It must not reject. The user can still close the screen
     * to cancel; `isOpen` then returns false.
     */
    variant?: 'optimistic' | 'wait';
    onSelect?: (config: ReviewConfigEntry, isOpen: () => boolean) => unknown;
  };
  /** `contactId`: the contact whose lists are chosen. */
  ContactList: { selectedLists?: string[]; contactId?: string } & Select<{ ids: string[] }>;
  FiltersLabels: { selectedLabels?: SelectOption[] } & Select<SelectOption[]>;
  FiltersMembers: { selectedMembers?: string[] } & Select<PickerResult>;
  FiltersChannels: { selectedChannels?: ConversationTypeValue[] } & Select<PickerResult<ConversationTypeValue>>;
  BugReportMembers: { selectedMembers?: string[] } & Select<string[]>;
  /** "added": the channels of this workspace. "all": every kind of channel. */
  BugReportChannel: { variant?: 'added' | 'all' } & Select<BugReportInput['channel']>;
};

/**
 * The screens inside the tabs. `navigate` reaches one only from its own tab. From anywhere else, open the tab and name
 * the screen: `navigate('Home', { screen: 'Inbox' })`.
 */
export type InnerRouteParams = {
  /** One page for each conversation status. */
  Inbox: { status?: ConversationStatusValue } | undefined;
  /** Not named "Main" like the navigator around the tabs, or this screen would receive that one's actions. */
  ReviewList: undefined;
  Review: { id: string };
  Overview: undefined;
  Directs: undefined;
  Threads: undefined;
};

export type AuthorizedRouteParams = FullScreenRouteParams & BottomSheetRouteParams & StackModalRouteParams;

/** Exists only when the phone opens the app as a share target. */
export type ShareRouteParams = { Share: { conversationId: string } };

export type RouteParams = AuthorizedRouteParams & TabRouteParams & InnerRouteParams & ShareRouteParams;
export type RouteName = keyof RouteParams;
export type TabRoute = keyof TabRouteParams;
