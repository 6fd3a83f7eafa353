import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { toContactUpdate } from '@/features/contacts/logic/toContactUpdate';
import { updateContact } from '@/features/contacts/state/actions';
import { readMessage } from '@/features/timeline/state/actions';
import { addNote } from '@/features/timeline/state/noteActions';
import { getDocumentFromString, getLightStringFromDocument } from '@/model/richText';
import {
  deleteConversations,
  moveConversations,
  toggleHighlight,
  updateAssignedLabels,
  updateAssignedMembers,
  updateConversationStatus,
  updateConversationsReadStatus,
} from './batchActions';
import type { InboxState } from './inbox';
import { removeSnooze, snoozeConversation, updateSnooze } from './snoozeActions';
import { conversations } from './tables';
import type { InboxConversation } from './types';

const getTable = (state: InboxState) => state.conversations;
const getIds = ({ ids }: { ids: string[] }) => ids;
const getOwnId = ({ fallback }: { fallback: InboxConversation }) => [fallback.id];

/** What users do to conversations, anywhere in the app. */
export function addUserChanges(builder: ActionReducerMapBuilder<InboxState>) {
  conversations.addChange(builder, updateConversationStatus, getTable, {
    getIds,
    apply: (_, { status }) => ({ status }),
  });
  conversations.addChange(builder, updateConversationsReadStatus, getTable, {
    getIds,
    apply: (_, { status }) => ({ unreadCount: status === 'read' ? 0 : 1 }),
  });
  conversations.addChange(builder, readMessage, getTable, {
    getIds: ({ conversationId }) => [conversationId],
    apply: () => ({ unreadCount: 0 }),
  });
  conversations.addChange(builder, toggleHighlight, getTable, {
    getIds: ({ id }) => [id],
    apply: (_, { fallback }) => ({ highlighted: !fallback?.highlighted }),
  });
  conversations.addChange(builder, deleteConversations, getTable, { getIds, apply: () => null });
  conversations.addChange(builder, moveConversations, getTable, {
    getIds,
    // Without access to the new inbox the user loses sight of the conversation: its row leaves the list.
    apply: (_, { inbox: { id, name, hasAccess } }) => ({
      inbox: { id, name },
      inboxId: id,
      ...(!hasAccess && { lastActivity: undefined }),
    }),
  });
  conversations.addChange(builder, updateAssignedMembers, getTable, {
    getIds,
    apply: ({ id }, { assignees, clear }) => ({ assignedUsers: (!clear && assignees[id]) || [] }),
  });
  conversations.addChange(builder, updateAssignedLabels, getTable, {
    getIds,
    apply: ({ id }, { assignees, clear }) => ({ labels: (!clear && assignees[id]) || [] }),
  });
  conversations.addChange(builder, updateContact, getTable, {
    getIds: ({ conversationId }) => (conversationId ? [conversationId] : []),
    apply: (_, { changes, fallback }) => ({ contact: { ...fallback, ...toContactUpdate(changes, fallback) } }),
  });
  conversations.addChange(builder, snoozeConversation, getTable, {
    getIds: getOwnId,
    apply: (_, { date }) => ({ status: 'SNOOZED', snoozedUntil: date, snoozeReminder: { snoozeReminderAt: date } }),
    confirm: (_, { snoozeReminder }, { date }) => ({
      snoozedUntil: snoozeReminder?.snoozeReminderAt ?? date,
      snoozeReminder,
    }),
  });
  conversations.addChange(builder, updateSnooze, getTable, {
    getIds: getOwnId,
    apply: ({ snoozeReminder }, { id, date }) => ({
      snoozedUntil: date,
      snoozeReminder: { ...snoozeReminder, id, status: 'ACTIVE', snoozeReminderAt: date },
    }),
  });
  conversations.addChange(builder, removeSnooze, getTable, {
    getIds: getOwnId,
    apply: () => ({ status: 'DONE', snoozedUntil: null, snoozeReminder: { status: 'CANCELED' } }),
  });
  // A new note is the conversation's last activity at once.
  conversations.addChange(builder, addNote, getTable, {
    getIds: ({ note }) => [note.conversationId],
    apply: (_, { note: { content, writtenBy, timestamp } }) => {
      const text = getLightStringFromDocument(typeof content === 'string' ? getDocumentFromString(content) : content);
      return { lastActivity: { type: 'NOTE', text, writtenBy, createdAt: timestamp } };
    },
  });
}
