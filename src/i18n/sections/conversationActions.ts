/*
 * Gathers the texts for what can be done with a conversation: the action sheet, notes, assignment,
 * labels, free text and the two export forms. Each function turns the lookup `t` into an object of
 * texts, using `texts` for lists and arrows for the rest. Sections and key prefixes do not match
 * one to one: several sections read from `conversationActionSheet`, so a change to those keys can
 * reach beyond the section of that name.
 */
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup } from '../types';

export const exportChat = (t: Lookup) => ({
  ...texts(t, 'export_chat', ['title', 'description', 'export', 'success']),
  input: texts(t, 'export_chat.input', ['placeholder', 'error']),
});

/**
 * These keys lie inside `conversationActionSheet`, but the section is exported by itself and
 * `conversationActionSheet` below does not contain it.
 */
export const inboxDialog = (t: Lookup) =>
  texts(t, 'conversationActionSheet.inboxDialog', [
    'markUnread',
    'removeLabels',
    'removeAssignment',
    'enableLabels',
    'enableAssignment',
    'back',
    'markRead',
  ]);

/**
 * Texts of several dialogs are flattened into one level here. `label` and the `notFound` texts
 * come from `labelsDialog`, yet callers read them beside `snooze` or `close`. A name added to
 * either list must therefore be unique in the whole object, or the later one wins.
 */
export const conversationActionSheet = (t: Lookup) => ({
  ...texts(t, 'conversationActionSheet', [
    'snooze',
    'chat',
    'open',
    'close',
    'addNote',
    'addLabel',
    'assign',
    'cancel',
    'spam',
    'hardDelete',
    'delete',
    'deleteNew',
    'deleteMultiple',
    'switchInboxes',
    'switchInbox',
    'call',
    'highlight',
    'unhighlight',
    'forward',
    'info',
  ]),
  snoozed: (count: number) => format(t('conversationActionSheet.snoozed'), [count]),
  snoozedMinutes: (count: number) => format(t('conversationActionSheet.snoozedMinutes'), [count]),
  snoozedDays: (count: number) => format(t('conversationActionSheet.snoozedDays'), [count]),
  audioHint: () => t('conversationActionSheet.voice_message_hint'),
  ...texts(t, 'conversationActionSheet.labelsDialog', ['label', 'notFoundTitle', 'notFoundDescription']),
  allLabels: () => t('conversationActionSheet.labelsDialog.all'),
  // This and the next members take a name from the action and a key from the dialog it belongs to.
  // `restoreChat` and `removeFromSpam` both read a key ending in `back`, from different dialogs.
  restoreChat: () => t('conversationActionSheet.deleteDialog.back'),
  deleteChat: () => t('conversationActionSheet.deleteDialog.delete'),
  removeFromSpam: () => t('conversationActionSheet.spamDialog.back'),
  assignedUsers: () => t('conversationActionSheet.assignDialog.selected'),
  chats: () => t('conversationActionSheet.moveChat.title'),
});

export const notes = (t: Lookup) => ({
  ...texts(t, 'notes', [
    'note',
    'actionSheetSubTitle',
    'actionSheetPlaceholder',
    'addNote',
    'discardNote',
    'editNote',
    'deleteNote',
    'quickActions',
    'screenTitle',
    'addNoteFooter',
    'emptyTitle',
  ]),
  actionSheetTitle: (value = '') => format(t('notes.actionSheetTitle'), [value]),
  empty: texts(t, 'notes.empty', ['title', 'description']),
});

export const assign = (t: Lookup) => ({
  ...texts(t, 'assign', ['actionSheetTitle', 'assignToMe', 'assignedToMe', 'assign', 'toYou']),
  // `_assign` and the `assign` in the list above are two separate keys, so the underscore can't be
  // dropped.
  _assign: () => t('assign._assign'),
  search: texts(t, 'assign.search', ['title', 'description']),
  unAssignEveryone: () => t('assign.unassignEveryone'),
});

/**
 * Reads a group nested in the action sheet's keys; there is no prefix `labels` behind this
 * section.
 */
export const labels = (t: Lookup) => ({
  search: texts(t, 'conversationActionSheet.labelsDialog.search', ['title', 'description']),
});

export const freeText = (t: Lookup) =>
  texts(t, 'freeText', ['actionSheetTitle', 'actionSheetSubTitle', 'editText', 'cancel']);

/**
 * Separate from `exportChat` above, which has its own prefix `export_chat`. The errors sit beside
 * the field they belong to, one group for the email address and one for the date range.
 */
export const conversationExport = (t: Lookup) => ({
  ...texts(t, 'conversation_export', ['title', 'subtitle', 'export']),
  form: {
    email: {
      ...texts(t, 'conversation_export.form.email', ['title', 'placeholder']),
      errors: texts(t, 'conversation_export.form.email.errors', ['empty', 'invalid']),
    },
    enableCustomDateRange: texts(t, 'conversation_export.form.enable_custom_date_range', ['title', 'subtitle']),
    customDateRange: {
      ...texts(t, 'conversation_export.form.custom_date_range', ['start', 'end', 'placeholder']),
      errors: texts(t, 'conversation_export.form.custom_date_range.errors', ['empty', 'future', 'same']),
    },
  },
  toast: {
    title: () => t('conversation_export.toast.title'),
  },
});
