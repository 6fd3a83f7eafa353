/*
 * Joins the sections of texts into one translator object, with a property for each section. The
 * table below is the single source: both the type and the getters are derived from it, so a new
 * section needs just an import and an entry. Reading a property for the first time builds the
 * section with the translator's own lookup function and stores it on that translator. Later reads
 * find the stored section.
 */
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

/** Phones evaluate the file of a section when its first text is needed. */
const sections = {
  // The key is the name that callers use, as in `t.manageWorkspaces`. The arrow function puts off
  // the access to the import; with the bare value, every section would be read as soon as this
  // module runs.
  manageWorkspaces: () => manageWorkspaces,
  workspaceCard: () => workspaceCard,
  lightbox: () => lightbox,
  countryCodePicker: () => countryCodePicker,
  activityLog: () => activityLog,
  theme: () => theme,
  appIcon: () => appIcon,
  attachmentsGallery: () => attachmentsGallery,
  undo: () => undo,
  startConversation: () => startConversation,
  exportChat: () => exportChat,
  inbox: () => inbox,
  reviews: () => reviews,
  memberSelector: () => memberSelector,
  bugReport: () => bugReport,
  profile: () => profile,
  campaigns: () => campaigns,
  campaignsTimePicker: () => campaignsTimePicker,
  locations: () => locations,
  editProfile: () => editProfile,
  onboarding: () => onboarding,
  selectAttachments: () => selectAttachments,
  singleSelectPicker: () => singleSelectPicker,
  multiSelectPicker: () => multiSelectPicker,
  login: () => login,
  bottomSheet: () => bottomSheet,
  // This and the next entry are two different sections whose names differ in a single capital.
  // Callers have to use the right one.
  teamchat: () => teamchat,
  teamChat: () => teamChat,
  updateDialog: () => updateDialog,
  tabs: () => tabs,
  toasts: () => toasts,
  search: () => search,
  common: () => common,
  conversation: () => conversation,
  searchTabs: () => searchTabs,
  inboxDialog: () => inboxDialog,
  snooze: () => snooze,
  conversationActionSheet: () => conversationActionSheet,
  errors: () => errors,
  attachments: () => attachments,
  imagePicker: () => imagePicker,
  composeMessage: () => composeMessage,
  groupInfo: () => groupInfo,
  contactProfile: () => contactProfile,
  documents: () => documents,
  images: () => images,
  attachmentsLibrary: () => attachmentsLibrary,
  templates: () => templates,
  notifications: () => notifications,
  workspaceSwitcher: () => workspaceSwitcher,
  language: () => language,
  contactsImport: () => contactsImport,
  notes: () => notes,
  filters: () => filters,
  assign: () => assign,
  labels: () => labels,
  createConversationDialog: () => createConversationDialog,
  reviewConfigDialog: () => reviewConfigDialog,
  noAccess: () => noAccess,
  inboxDrawer: () => inboxDrawer,
  freeText: () => freeText,
  modalHelpers: () => modalHelpers,
  interactiveTemplate: () => interactiveTemplate,
  customSnooze: () => customSnooze,
  conversationExport: () => conversationExport,
  timestamps: () => timestamps,
  subscriptionPlans: () => subscriptionPlans,
  drafts: () => drafts,
};

/**
 * Unwraps each entry twice: the first `ReturnType` gives the function that builds the section, the
 * second gives the section itself. So `inbox` has the type of what `inbox(_t)` returns.
 */
type Sections = { readonly [Name in keyof typeof sections]: ReturnType<ReturnType<(typeof sections)[Name]>> };

/**
 * All texts of the app, grouped by screen. Each function looks its text up when it is called, so a translator also
 * works after a change of the language.
 */
export type Translator = Sections & { readonly _t: Lookup };

/**
 * Declares just the lookup. The sections are added to its prototype by the loop below, once for
 * all translators.
 */
class TranslatorWithLazySections {
  constructor(readonly _t: Lookup) {}
}

// Create a section only when it is first read: translators are created often, and mostly for a single text.
for (const [name, getBuild] of Object.entries(sections))
  Object.defineProperty(TranslatorWithLazySections.prototype, name, {
    // Has to be a `function`-style getter: `this` is the translator being read, and its `_t` is
    // the one the section must use.
    get(this: TranslatorWithLazySections) {
      const section = getBuild()(this._t);
      // The value becomes a property of this one translator and hides the getter on the prototype,
      // so the section is built once per translator. A plain assignment would throw, because the
      // inherited property has a getter but no setter.
      Object.defineProperty(this, name, { value: section });
      return section;
    },
  });

/**
 * TypeScript cannot see properties that a loop adds, so the cast declares them. It is not checked,
 * but holds as long as the loop and `Sections` use the same table. The constant shares its name
 * with the type, so one import gives both.
 */
export const Translator = TranslatorWithLazySections as new (t: Lookup) => Translator;
