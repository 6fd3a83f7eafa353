import { format } from '../format';
import type { Lookup } from '../types';

export const exportChat = (t: Lookup) => ({
  title: () => t('export_chat.title'),
  description: () => t('export_chat.description'),
  export: () => t('export_chat.export'),
  input: {
    placeholder: () => t('export_chat.input.placeholder'),
    error: () => t('export_chat.input.error'),
  },
  success: () => t('export_chat.success'),
});

export const inboxDialog = (t: Lookup) => ({
  markUnread: () => t('conversationActionSheet.inboxDialog.markUnread'),
  removeLabels: () => t('conversationActionSheet.inboxDialog.removeLabels'),
  removeAssignment: () => t('conversationActionSheet.inboxDialog.removeAssignment'),
  enableLabels: () => t('conversationActionSheet.inboxDialog.enableLabels'),
  enableAssignment: () => t('conversationActionSheet.inboxDialog.enableAssignment'),
  back: () => t('conversationActionSheet.inboxDialog.back'),
  markRead: () => t('conversationActionSheet.inboxDialog.markRead'),
});

export const conversationActionSheet = (t: Lookup) => ({
  snooze: () => t('conversationActionSheet.snooze'),
  snoozed: (count: number) => format(t('conversationActionSheet.snoozed'), [count]),
  snoozedMinutes: (count: number) => format(t('conversationActionSheet.snoozedMinutes'), [count]),
  snoozedDays: (count: number) => format(t('conversationActionSheet.snoozedDays'), [count]),
  chat: () => t('conversationActionSheet.chat'),
  open: () => t('conversationActionSheet.open'),
  close: () => t('conversationActionSheet.close'),
  addNote: () => t('conversationActionSheet.addNote'),
  addLabel: () => t('conversationActionSheet.addLabel'),
  assign: () => t('conversationActionSheet.assign'),
  cancel: () => t('conversationActionSheet.cancel'),
  spam: () => t('conversationActionSheet.spam'),
  hardDelete: () => t('conversationActionSheet.hardDelete'),
  delete: () => t('conversationActionSheet.delete'),
  deleteNew: () => t('conversationActionSheet.deleteNew'),
  deleteMultiple: () => t('conversationActionSheet.deleteMultiple'),
  switchInboxes: () => t('conversationActionSheet.switchInboxes'),
  switchInbox: () => t('conversationActionSheet.switchInbox'),
  call: () => t('conversationActionSheet.call'),
  highlight: () => t('conversationActionSheet.highlight'),
  unhighlight: () => t('conversationActionSheet.unhighlight'),
  forward: () => t('conversationActionSheet.forward'),
  info: () => t('conversationActionSheet.info'),
  audioHint: () => t('conversationActionSheet.voice_message_hint'),
  label: () => t('conversationActionSheet.labelsDialog.label'),
  allLabels: () => t('conversationActionSheet.labelsDialog.all'),
  notFoundTitle: () => t('conversationActionSheet.labelsDialog.notFoundTitle'),
  notFoundDescription: () => t('conversationActionSheet.labelsDialog.notFoundDescription'),
  restoreChat: () => t('conversationActionSheet.deleteDialog.back'),
  deleteChat: () => t('conversationActionSheet.deleteDialog.delete'),
  removeFromSpam: () => t('conversationActionSheet.spamDialog.back'),
  assignedUsers: () => t('conversationActionSheet.assignDialog.selected'),
  chats: () => t('conversationActionSheet.moveChat.title'),
});

export const notes = (t: Lookup) => ({
  note: () => t('notes.note'),
  actionSheetTitle: (value = '') => format(t('notes.actionSheetTitle'), [value]),
  actionSheetSubTitle: () => t('notes.actionSheetSubTitle'),
  actionSheetPlaceholder: () => t('notes.actionSheetPlaceholder'),
  addNote: () => t('notes.addNote'),
  discardNote: () => t('notes.discardNote'),
  editNote: () => t('notes.editNote'),
  deleteNote: () => t('notes.deleteNote'),
  quickActions: () => t('notes.quickActions'),
  screenTitle: () => t('notes.screenTitle'),
  addNoteFooter: () => t('notes.addNoteFooter'),
  empty: {
    title: () => t('notes.empty.title'),
    description: () => t('notes.empty.description'),
  },
  emptyTitle: () => t('notes.emptyTitle'),
});

export const assign = (t: Lookup) => ({
  actionSheetTitle: () => t('assign.actionSheetTitle'),
  assignToMe: () => t('assign.assignToMe'),
  assignedToMe: () => t('assign.assignedToMe'),
  assign: () => t('assign.assign'),
  _assign: () => t('assign._assign'),
  toYou: () => t('assign.toYou'),
  search: {
    title: () => t('assign.search.title'),
    description: () => t('assign.search.description'),
  },
  unAssignEveryone: () => t('assign.unassignEveryone'),
});

export const labels = (t: Lookup) => ({
  search: {
    title: () => t('conversationActionSheet.labelsDialog.search.title'),
    description: () => t('conversationActionSheet.labelsDialog.search.description'),
  },
});

export const freeText = (t: Lookup) => ({
  actionSheetTitle: () => t('freeText.actionSheetTitle'),
  actionSheetSubTitle: () => t('freeText.actionSheetSubTitle'),
  editText: () => t('freeText.editText'),
  cancel: () => t('freeText.cancel'),
});

export const conversationExport = (t: Lookup) => ({
  title: () => t('conversation_export.title'),
  subtitle: () => t('conversation_export.subtitle'),
  export: () => t('conversation_export.export'),
  form: {
    email: {
      title: () => t('conversation_export.form.email.title'),
      placeholder: () => t('conversation_export.form.email.placeholder'),
      errors: {
        empty: () => t('conversation_export.form.email.errors.empty'),
        invalid: () => t('conversation_export.form.email.errors.invalid'),
      },
    },
    enableCustomDateRange: {
      title: () => t('conversation_export.form.enable_custom_date_range.title'),
      subtitle: () => t('conversation_export.form.enable_custom_date_range.subtitle'),
    },
    customDateRange: {
      start: () => t('conversation_export.form.custom_date_range.start'),
      end: () => t('conversation_export.form.custom_date_range.end'),
      placeholder: () => t('conversation_export.form.custom_date_range.placeholder'),
      errors: {
        empty: () => t('conversation_export.form.custom_date_range.errors.empty'),
        future: () => t('conversation_export.form.custom_date_range.errors.future'),
        same: () => t('conversation_export.form.custom_date_range.errors.same'),
      },
    },
  },
  toast: {
    title: () => t('conversation_export.toast.title'),
  },
});
