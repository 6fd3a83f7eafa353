import type { ComponentType } from 'react';
import type {
  BottomSheetRouteParams,
  FullScreenRouteParams,
  StackModalRouteParams,
  TabRouteParams,
} from '@/core/navigation/types';
import { HomeNavigator } from '@/features/inbox/screens/HomeNavigator';
import { lazyScreen } from './navigation/lazyScreen';
import { ReactionsScreen } from './navigation/ReactionsScreen';
import { MainTabNavigator } from './tabs/MainTabNavigator';

type Table<Params> = { [Name in keyof Params]: ComponentType };

export const DrawerContent = lazyScreen(async () => ({
  default: (await import('@/features/inbox/components/drawer/DrawerMenu')).DrawerMenu,
}));

export const tabRoutes: Table<TabRouteParams> = {
  Home: HomeNavigator,
  'Team Chat': lazyScreen(() => import('@/features/teamchat/screens/TeamchatNavigator')),
  Reviews: lazyScreen(() => import('@/features/reviews/screens/ReviewsNavigator')),
  Profile: lazyScreen(() => import('@/features/settings/screens/ProfileScreen')),
};

/** The first screen after the sign-in, with the tabs. */
const Main = () => <MainTabNavigator screens={tabRoutes} />;

export const fullScreenRoutes: Table<FullScreenRouteParams> = {
  Main,
  Chat: lazyScreen(() => import('@/features/timeline/screens/ConversationScreen')),
  Drafts: lazyScreen(() => import('@/features/composer/screens/DraftsScreen')),
  Attachments: lazyScreen(() => import('@/features/media/screens/Attachments')),
  Search: lazyScreen(() => import('@/features/search/screens/SearchScreen')),
  TeamchatChat: lazyScreen(() => import('@/features/teamchat/screens/ChatScreen')),
  // Not part of release builds.
  ...(__DEV__ && { Gallery: lazyScreen(() => import('@/design/gallery/GalleryScreen')) }),
};

export const bottomSheetRoutes: Table<BottomSheetRouteParams> = {
  ChangeCampaignDate: lazyScreen(() => import('@/features/campaigns/screens/ChangeCampaignDateSheet')),
  SelectPlatform: lazyScreen(() => import('@/features/settings/screens/SelectPlatformSheet')),
  SelectBugReportCategory: lazyScreen(() => import('@/features/settings/screens/SelectBugReportCategorySheet')),
  Sender: lazyScreen(() => import('@/features/timeline/screens/SenderInfoSheet')),
  Confirm: lazyScreen(() => import('@/design/confirm/Confirm')),
  AsyncConfirm: lazyScreen(() => import('@/design/confirm/AsyncConfirm')),
  SelectAttachments: lazyScreen(() => import('@/features/media/screens/SelectAttachmentsSheet')),
  DownloadProgress: lazyScreen(() => import('@/features/media/screens/DownloadProgress')),
  MessageQuickActions: lazyScreen(() => import('@/design/quickActions/MessageQuickActions')),
  QuickActions: lazyScreen(() => import('@/design/quickActions/QuickActions')),
  Modal: lazyScreen(() => import('@/design/modals/ModalHost')),
  SingleSelectBottomSheet: lazyScreen(() => import('@/design/select/SingleSelectBottomSheet')),
  SnoozeOverview: lazyScreen(() => import('@/features/inbox/screens/SnoozeOverviewSheet')),
  ConversationExport: lazyScreen(() => import('@/features/inbox/screens/ConversationExportSheet')),
};

export const stackModalRoutes: Table<StackModalRouteParams> = {
  CustomSnooze: lazyScreen(() => import('@/features/inbox/screens/CustomSnoozeScreen')),
  WorkspaceSwitcher: lazyScreen(() => import('@/features/workspaces/WorkspaceSwitcherScreen')),
  ContactProfile: lazyScreen(() => import('@/features/contacts/screens/ContactProfileScreen')),
  Campaigns: lazyScreen(() => import('@/features/campaigns/screens/CampaignsScreen')),
  EditContactProfile: lazyScreen(() => import('@/features/contacts/screens/EditContactScreen')),
  RecentConversations: lazyScreen(() => import('@/features/contacts/screens/RecentConversationsScreen')),
  Workflows: lazyScreen(() => import('@/features/workflows/screens/WorkflowsScreen')),
  Notes: lazyScreen(() => import('@/features/contacts/screens/NotesScreen')),
  ChatAttachments: lazyScreen(() => import('@/features/contacts/screens/ChatAttachmentsScreen')),
  ComposeTemplate: lazyScreen(() => import('@/features/templates/screens/ComposeTemplateScreen')),
  SelectTemplate: lazyScreen(() => import('@/features/templates/screens/SelectTemplateScreen')),
  InboxSettings: lazyScreen(() => import('@/features/inbox/screens/InboxSettingsScreen')),
  CreateConversation: lazyScreen(() => import('@/features/contacts/screens/CreateConversationScreen')),
  AddContact: lazyScreen(() => import('@/features/contacts/screens/AddContactScreen')),
  AssignLabels: lazyScreen(() => import('@/features/inbox/screens/AssignLabelsScreen')),
  AssignMembers: lazyScreen(() => import('@/features/inbox/screens/AssignMembersScreen')),
  MoveConversation: lazyScreen(() => import('@/features/inbox/screens/MoveConversationScreen')),
  Filters: lazyScreen(() => import('@/features/inbox/screens/FiltersScreen')),
  ShareToTeamchat: lazyScreen(() => import('@/features/teamchat/screens/ShareToTeamchatScreen')),
  BugReport: lazyScreen(() => import('@/features/settings/screens/BugReportScreen')),
  Language: lazyScreen(() => import('@/features/settings/screens/LanguageScreen')),
  AppIcon: lazyScreen(() => import('@/features/settings/screens/AppIconScreen')),
  Theme: lazyScreen(() => import('@/features/settings/screens/ThemeScreen')),
  NotificationSettings: lazyScreen(() => import('@/features/settings/screens/NotificationSettingsScreen')),
  EditProfile: lazyScreen(() => import('@/features/settings/screens/EditProfileScreen')),
  Reactions: ReactionsScreen,
  TransferOwnership: lazyScreen(() => import('@/features/teamchat/screens/TransferOwnershipScreen')),
  NewMessage: lazyScreen(() => import('@/features/teamchat/screens/NewMessageScreen')),
  About: lazyScreen(() => import('@/features/teamchat/screens/AboutScreen')),
  Media: lazyScreen(() => import('@/features/teamchat/screens/MediaScreen')),
  Privacy: lazyScreen(() => import('@/features/teamchat/screens/PrivacyScreen')),
  Information: lazyScreen(() => import('@/features/teamchat/screens/InformationScreen')),
  Members: lazyScreen(() => import('@/features/teamchat/screens/MembersScreen')),
  InviteMembers: lazyScreen(() => import('@/features/teamchat/screens/InviteMembersScreen')),
  Thread: lazyScreen(() => import('@/features/teamchat/screens/ThreadScreen')),
  SingleSelect: lazyScreen(() => import('@/design/select/SingleSelect')),
  MultiSelect: lazyScreen(() => import('@/design/select/MultiSelect')),
  SelectText: lazyScreen(() => import('@/design/select/SelectText')),
  SelectCountryCode: lazyScreen(() => import('@/design/select/CountryCode')),
  SelectCorvalineAttachments: lazyScreen(() => import('@/features/media/screens/SelectCorvalineAttachmentsScreen')),
  SelectGif: lazyScreen(() => import('@/features/media/screens/SelectGifScreen')),
  SelectManualWorkflow: lazyScreen(() => import('@/features/workflows/screens/SelectManualWorkflowScreen')),
  SelectReviewConfig: lazyScreen(() => import('@/features/reviews/screens/SelectReviewConfigScreen')),
  ContactList: lazyScreen(() => import('@/features/contacts/screens/ContactListScreen')),
  FiltersLabels: lazyScreen(() => import('@/features/inbox/screens/FiltersLabelsScreen')),
  FiltersMembers: lazyScreen(() => import('@/features/inbox/screens/FiltersMembersScreen')),
  FiltersChannels: lazyScreen(() => import('@/features/inbox/screens/FiltersChannelsScreen')),
  BugReportMembers: lazyScreen(() => import('@/features/settings/screens/BugReportMembersScreen')),
  BugReportChannel: lazyScreen(() => import('@/features/settings/screens/BugReportChannelScreen')),
};
