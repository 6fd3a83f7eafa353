import {
  appIcon,
  editProfile,
  language,
  login,
  manageWorkspaces,
  noAccess,
  onboarding,
  profile,
  subscriptionPlans,
  theme,
  workspaceCard,
  workspaceSwitcher,
} from './sections/account';
import { activityLog } from './sections/activityLog';
import {
  attachments,
  attachmentsGallery,
  attachmentsLibrary,
  bottomSheet,
  documents,
  imagePicker,
  images,
  interactiveTemplate,
  lightbox,
  selectAttachments,
} from './sections/attachments';
import { campaigns, campaignsTimePicker, drafts, templates } from './sections/campaigns';
import {
  common,
  countryCodePicker,
  errors,
  locations,
  memberSelector,
  modalHelpers,
  multiSelectPicker,
  search,
  singleSelectPicker,
  tabs,
  timestamps,
  toasts,
  undo,
  updateDialog,
} from './sections/common';
import {
  composeMessage,
  contactProfile,
  contactsImport,
  createConversationDialog,
  groupInfo,
  startConversation,
} from './sections/contacts';
import { conversation } from './sections/conversation';
import {
  assign,
  conversationActionSheet,
  conversationExport,
  exportChat,
  freeText,
  inboxDialog,
  labels,
  notes,
} from './sections/conversationActions';
import { filters, inbox, inboxDrawer, searchTabs } from './sections/inbox';
import { customSnooze, snooze } from './sections/reminders';
import { reviewConfigDialog, reviews } from './sections/reviews';
import { bugReport, notifications } from './sections/support';
import { teamChat, teamchat } from './sections/teamChat';
import type { Lookup } from './types';

const sections = {
  manageWorkspaces,
  workspaceCard,
  lightbox,
  countryCodePicker,
  activityLog,
  theme,
  appIcon,
  attachmentsGallery,
  undo,
  startConversation,
  exportChat,
  inbox,
  reviews,
  memberSelector,
  bugReport,
  profile,
  campaigns,
  campaignsTimePicker,
  locations,
  editProfile,
  onboarding,
  selectAttachments,
  singleSelectPicker,
  multiSelectPicker,
  login,
  bottomSheet,
  teamchat,
  teamChat,
  updateDialog,
  tabs,
  toasts,
  search,
  common,
  conversation,
  searchTabs,
  inboxDialog,
  snooze,
  conversationActionSheet,
  errors,
  attachments,
  imagePicker,
  composeMessage,
  groupInfo,
  contactProfile,
  documents,
  images,
  attachmentsLibrary,
  templates,
  notifications,
  workspaceSwitcher,
  language,
  contactsImport,
  notes,
  filters,
  assign,
  labels,
  createConversationDialog,
  reviewConfigDialog,
  noAccess,
  inboxDrawer,
  freeText,
  modalHelpers,
  interactiveTemplate,
  customSnooze,
  conversationExport,
  timestamps,
  subscriptionPlans,
  drafts,
};

type Sections = { readonly [Name in keyof typeof sections]: ReturnType<(typeof sections)[Name]> };

/**
 * All texts of the app, grouped by screen. Each function looks its text up when it is called, so a translator also
 * works after a change of the language.
 */
export type Translator = Sections & { readonly _t: Lookup };

class TranslatorWithLazySections {
  constructor(readonly _t: Lookup) {}
}

// Create a section only when it is first read: translators are created often, and mostly for a single text.
for (const [name, build] of Object.entries(sections))
  Object.defineProperty(TranslatorWithLazySections.prototype, name, {
    get(this: TranslatorWithLazySections) {
      const section = build(this._t);
      Object.defineProperty(this, name, { value: section });
      return section;
    },
  });

export const Translator = TranslatorWithLazySections as new (t: Lookup) => Translator;
