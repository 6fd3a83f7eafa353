import { toContactUpdate } from '@/features/contacts/logic/toContactUpdate';
import { updateContact } from '@/features/contacts/state/actions';
import { readMessage } from '@/features/timeline/state/actions';
import {
  moveConversations,
  toggleHighlight,
  updateAssignedLabels,
  updateAssignedMembers,
  updateConversationStatus,
  updateConversationsReadStatus,
} from './batchActions';
import { addOptimisticChange, type Builder } from './optimistic';
import { removeSnooze, snoozeConversation, updateSnooze } from './snoozeActions';
import type { InboxConversation } from './types';

const getIds = ({ ids }: { ids: string[] }) => ids;
const getFallback = ({ fallback }: { fallback: (InboxConversation | undefined)[] }) => fallback;
const getOwnId = ({ fallback }: { fallback: InboxConversation }) => [fallback.id];

/** What users do to conversations, anywhere in the app. */
export function addUserChanges(builder: Builder) {
  addOptimisticChange(builder, updateConversationStatus, {
    fields: ['status'],
    ids: getIds,
    apply: (_, { status }) => ({ status }),
    undo: getFallback,
  });
  addOptimisticChange(builder, updateConversationsReadStatus, {
    fields: ['unreadCount'],
    ids: getIds,
    apply: (_, { status }) => ({ unreadCount: status === 'read' ? 0 : 1 }),
    undo: getFallback,
  });
  addOptimisticChange(builder, readMessage, {
    fields: ['unreadCount'],
    ids: ({ conversationId }) => [conversationId],
    apply: () => ({ unreadCount: 0 }),
    undo: ({ conversationId, count }) => [{ id: conversationId, unreadCount: count || 1 }],
  });
  addOptimisticChange(builder, toggleHighlight, {
    fields: ['highlighted'],
    ids: ({ id }) => [id],
    apply: ({ highlighted }) => ({ highlighted: !highlighted }),
    undo: ({ fallback }) => [fallback],
  });
  addOptimisticChange(builder, moveConversations, {
    fields: ['inbox', 'inboxId', 'lastActivity'],
    ids: getIds,
    // Without access to the new inbox the user loses sight of the conversation: its row leaves the list.
    apply: (_, { inbox: { id, name, hasAccess } }) => ({
      inbox: { id, name },
      inboxId: id,
      ...(!hasAccess && { lastActivity: undefined }),
    }),
    undo: getFallback,
  });
  addOptimisticChange(builder, updateAssignedMembers, {
    fields: ['assignedUsers'],
    ids: getIds,
    apply: ({ id }, { assignees, clear }) => ({ assignedUsers: (!clear && assignees[id]) || [] }),
    undo: getFallback,
  });
  addOptimisticChange(builder, updateAssignedLabels, {
    fields: ['labels'],
    ids: getIds,
    apply: ({ id }, { assignees, clear }) => ({ labels: (!clear && assignees[id]) || [] }),
    undo: getFallback,
  });
  addOptimisticChange(builder, updateContact, {
    fields: ['contact'],
    ids: ({ conversationId }) => [conversationId],
    apply: (_, { changes, fallback }) => ({ contact: { ...fallback, ...toContactUpdate(changes, fallback) } }),
    undo: ({ conversationId, fallback }) => [conversationId ? { id: conversationId, contact: fallback } : undefined],
  });
  addOptimisticChange(builder, snoozeConversation, {
    fields: ['status', 'snoozedUntil', 'snoozeReminder'],
    ids: getOwnId,
    apply: (_, { date }) => ({ status: 'SNOOZED', snoozedUntil: date, snoozeReminder: { snoozeReminderAt: date } }),
    undo: ({ fallback }) => [fallback],
    confirm: ({ snoozeReminder }, { fallback, date }) => ({
      id: fallback.id,
      status: 'SNOOZED',
      snoozedUntil: snoozeReminder?.snoozeReminderAt ?? date,
      snoozeReminder,
    }),
  });
  addOptimisticChange(builder, updateSnooze, {
    fields: ['snoozedUntil', 'snoozeReminder'],
    ids: getOwnId,
    apply: ({ snoozeReminder }, { id, date }) => ({
      snoozedUntil: date,
      snoozeReminder: { ...snoozeReminder, id, status: 'ACTIVE', snoozeReminderAt: date },
    }),
    undo: ({ fallback }) => [fallback],
  });
  addOptimisticChange(builder, removeSnooze, {
    fields: ['status', 'snoozedUntil', 'snoozeReminder'],
    ids: getOwnId,
    apply: () => ({ status: 'DONE', snoozedUntil: null, snoozeReminder: { status: 'CANCELED' } }),
    undo: ({ fallback: { id, snoozedUntil = null, snoozeReminder = {} } }) => [
      { id, status: 'SNOOZED', snoozedUntil, snoozeReminder },
    ],
  });
}
