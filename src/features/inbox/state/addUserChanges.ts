import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { createAppThunk } from '@/core/store/store';
import { toContactUpdate } from '@/features/contacts/logic/toContactUpdate';
import { updateContact } from '@/features/contacts/state/actions';
import { readMessage } from '@/features/timeline/state/actions';
import { addNote } from '@/features/timeline/state/noteActions';
import type { ConversationLastActivity } from '@/model/conversation';
import { toLightText } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { assign } from '../logic/assignments';
import { getStatusFacts } from '../logic/getStatusFacts';
import { isOutdated } from '../logic/toConversationChange';
import {
  deleteConversations,
  getIds,
  moveConversations,
  toggleHighlight,
  updateAssignedLabels,
  updateAssignedMembers,
  updateConversationStatus,
  updateConversationsReadStatus,
} from './batchActions';
import type { InboxState } from './inbox';
import { addToLists } from './loads';
import { getConversationIds, removeSnooze, snoozeConversation, updateSnooze } from './snoozeActions';
import { conversations } from './tables';
import type { InboxConversation } from './types';

type Thunk<Result, Argument> = ReturnType<typeof createAppThunk<Result, Argument>>;
type Change<Argument, Result> = {
  getIds: (argument: Argument) => string[];
  apply: (row: InboxConversation, argument: Argument) => Partial<InboxConversation> | null;
  confirm?: (row: InboxConversation, result: Result, argument: Argument) => Partial<InboxConversation>;
};

const toActivity = ({ content: text, writtenBy, timestamp: createdAt }: TimelineNote): ConversationLastActivity => ({
  type: 'NOTE',
  text,
  writtenBy,
  createdAt,
});

/** Shows each change of a conversation at once, before the platform has answered. */
export function addUserChanges(builder: ActionReducerMapBuilder<InboxState>) {
  function add<Argument, Result>(thunk: Thunk<Result, Argument>, change: Change<Argument, Result>) {
    conversations.addChange(builder, thunk, (state) => state.conversations, change);
    builder.addMatcher(thunk.pending.match, (state, { meta }) => {
      // The change can move it to a list that has not loaded it.
      for (const id of change.getIds(meta.arg)) addToLists(state, id);
    });
  }
  add(updateConversationStatus, { getIds, apply: (_, { status }) => getStatusFacts(status) });
  add(updateConversationsReadStatus, {
    getIds,
    apply: (_, { status }) => ({ unreadCount: status === 'read' ? 0 : 1 }),
  });
  add(readMessage, { getIds: getConversationIds, apply: () => ({ unreadCount: 0 }) });
  add(toggleHighlight, { getIds: ({ id }) => [id], apply: (_, { highlighted }) => ({ highlighted }) });
  add(deleteConversations, { getIds, apply: () => null });
  add(moveConversations, {
    getIds,
    // Lists leave out a conversation without a last activity: the user may have no access to the new inbox.
    apply: (_, { inbox: { id, name, hasAccess } }) => ({
      inbox: { id, name },
      inboxId: id,
      ...(!hasAccess && { lastActivity: undefined }),
    }),
  });
  add(updateAssignedMembers, {
    getIds,
    apply: ({ assignedUsers }, { members }) => ({ assignedUsers: assign(assignedUsers, members) }),
  });
  add(updateAssignedLabels, { getIds, apply: (row, { labels }) => ({ labels: assign(row.labels, labels) }) });
  add(updateContact, {
    getIds: ({ conversationId }) => (conversationId ? [conversationId] : []),
    apply: ({ contact }, { changes }) => ({ contact: contact && { ...contact, ...toContactUpdate(changes, contact) } }),
  });
  add(snoozeConversation, {
    getIds: getConversationIds,
    apply: (_, { date }) => ({ status: 'SNOOZED', snoozedUntil: date, snoozeReminder: { snoozeReminderAt: date } }),
    confirm: (_, { snoozeReminder }, { date }) => ({
      snoozedUntil: snoozeReminder?.snoozeReminderAt ?? date,
      snoozeReminder,
    }),
  });
  add(updateSnooze, {
    getIds: getConversationIds,
    apply: ({ snoozeReminder }, { id, date }) => ({
      snoozedUntil: date,
      snoozeReminder: { ...snoozeReminder, id, status: 'ACTIVE', snoozeReminderAt: date },
    }),
  });
  add(removeSnooze, {
    getIds: getConversationIds,
    apply: () => ({ status: 'OPEN', snoozedUntil: null, snoozeReminder: { status: 'CANCELED' } }),
  });
  // A new note becomes the last activity at once. Its time comes from the phone until the platform has answered.
  add(addNote, {
    getIds: ({ note }) => [note.conversationId],
    apply: (_, { note: { content, ...note } }) => ({
      lastActivity: toActivity({ ...note, content: toLightText(content) }),
    }),
    // The customer may have written before this answer arrived.
    confirm: (row, note) => ({
      lastActivity: isOutdated(row, toActivity(note)) ? row.lastActivity : toActivity(note),
    }),
  });
}
