/*
 * Changes conversations in place and describes each change for clients. A change function usually
 * updates the record, creates an event with the new state, adds an activity to the timeline and
 * returns both events in that order; the caller sends them. Members who could see the conversation
 * must be collected before the record changes, because afterwards those who lost access can no
 * longer be found. Reading and deletion only change data and return no events.
 */
import type { ConversationStatusValue } from '../../../src/model/conversation';
import type { Person } from '../../../src/model/people';
import type { ActivityLogEntry } from '../../../src/model/timeline';
import { getWatchers } from '../access';
import { toLabels } from '../conversations';
import { getEntries, getReceived } from '../messages';
import { toPerson, toPersons } from '../people';
import { toInboxReference } from '../toInboxReference';
import type { ConversationRecord, SandboxMember, WorkspaceData } from '../world';
import { addEntry, type Change, getNextTime, toEntryEvent, toEvent } from './Change';
import { endSnooze } from './snoozeChanges';

/** Adds an activity to the timeline. Returns its event, to be sent after that of the change itself. */
function log(workspace: WorkspaceData, record: ConversationRecord, entry: ActivityLogEntry, by: SandboxMember) {
  // The entry is added before the event is built, so the conversation in the event already
  // reflects it. The member who acted gets it even without access.
  return toEntryEvent(workspace, record, addEntry(workspace, record.id, entry), [by.id]);
}

/** Marks messages as read up to and including `upTo`, or all. Also updates the conversation's counter. */
export function markAsRead(workspace: WorkspaceData, record: ConversationRecord, upTo?: string): void {
  const messages = getReceived(getEntries(workspace, record.id));
  // Times are compared as text, which works for ISO times of the same format. With unread messages
  // from 10, 11 and 12 o'clock and `upTo` at 11, one stays unread.
  for (const message of messages) if (!upTo || message.timestamp <= upTo) message.readStatus = 'READ';
  record.unreadCount = messages.filter((message) => message.readStatus === 'UNREAD').length;
}

/** Marks the customer's latest message as unread. */
export function markAsUnread(workspace: WorkspaceData, record: ConversationRecord): void {
  // Clears all others first, so that exactly one message is unread and the counter of 1 is right.
  // Without any received message it stays at 0.
  markAsRead(workspace, record);
  const newest = getReceived(getEntries(workspace, record.id)).at(-1);
  if (!newest) return;
  newest.readStatus = 'UNREAD';
  record.unreadCount = 1;
}

export function changeStatus(
  workspace: WorkspaceData,
  record: ConversationRecord,
  status: Exclude<ConversationStatusValue, 'SNOOZED'>,
  by: SandboxMember,
): Change {
  const statusFrom = record.status;
  if (statusFrom === status) return { events: [] };
  // Opening a conversation leaves its unread messages alone; any other new status marks them as
  // read.
  if (status !== 'OPEN') markAsRead(workspace, record);
  // `endSnooze` supplies the whole change here. From SNOOZED to another status the code goes on
  // below, which has to clear the snooze itself.
  if (statusFrom === 'SNOOZED' && status === 'OPEN') return endSnooze(workspace, record, by);
  // Only an active reminder is canceled; any other status of it is kept.
  if (record.snoozeReminder?.status === 'ACTIVE') record.snoozeReminder.status = 'CANCELED';
  record.snoozedUntil = null;
  record.status = status;
  const event = toEvent('v1:conversations.status', record.id, { status }, [by.id]);
  const entry = {
    timelineType: 'CONVERSATION_STATUS',
    timestamp: getNextTime(workspace, record.id),
    statusFrom,
    statusTo: status,
    changedByUser: toPerson(by),
  } as const;
  return { events: [event, log(workspace, record, entry, by)] };
}

/** The event also goes to members who lose access to the conversation, so that it disappears from their lists. */
export function moveToInbox(
  workspace: WorkspaceData,
  record: ConversationRecord,
  inboxId: string,
  by: SandboxMember,
): Change {
  if (record.inboxId === inboxId) return { events: [] };
  // Must come before the new inbox is set, or members who lose access would be missing among the
  // receivers.
  const watchers = getWatchers(workspace, record.id).map((member) => member.id);
  const previousInbox = toInboxReference(workspace, record.inboxId);
  record.inboxId = inboxId;
  const event = toEvent('v1:conversations.inbox.changed', record.id, { inboxId }, [...watchers, by.id]);
  const entry = {
    timelineType: 'INBOX_UPDATE',
    timestamp: getNextTime(workspace, record.id),
    previousInbox,
    newInbox: toInboxReference(workspace, inboxId),
    updatedBy: toPerson(by),
  } as const;
  return { events: [event, log(workspace, record, entry, by)] };
}

type SetChange = { add: string[]; remove: string[] };

/** Applies a change to a list of ids. Returns the new list and what really changed. */
function applyTo(ids: string[], { add, remove }: SetChange): { ids: string[]; added: string[]; removed: string[] } {
  // Counts an id once even if it is given twice, and not at all if it is already in the list.
  const added = [...new Set(add)].filter((id) => !ids.includes(id));
  // Looks only at the old list. With the ids [1], add [2] and remove [1, 2], 2 is added, only 1 is
  // removed and the result is [2].
  const removed = ids.filter((id) => remove.includes(id));
  return { ids: [...ids, ...added].filter((id) => !removed.includes(id)), added, removed };
}

const operations = ['ADDED', 'REMOVED'] as const;

/** Like `moveToInbox`, it also tells members who lose access. */
export function changeAssignees(
  workspace: WorkspaceData,
  record: ConversationRecord,
  change: SetChange,
  by: SandboxMember,
): Change {
  // Taken before the assignment, since members who see only their own conversations lose access
  // with it.
  const watchers = getWatchers(workspace, record.id).map((member) => member.id);
  const { ids, added, removed } = applyTo(record.assignedUserIds, change);
  record.assignedUserIds = ids;
  const users = toPersons(workspace, ids);
  // Carries the complete new list and is sent even if nothing really changed. Only the entries
  // below depend on real changes.
  const events = [toEvent('v1:conversations.assigned', record.id, { users }, [...watchers, by.id])];
  // Additions are logged before removals. Each entry asks for its time after the previous one was
  // added, so the second is at least a millisecond later.
  for (const operation of operations) {
    const changed: Person[] = toPersons(workspace, operation === 'ADDED' ? added : removed);
    if (changed.length === 0) continue;
    const entry = {
      timelineType: 'USER_ASSIGNMENT',
      timestamp: getNextTime(workspace, record.id),
      operation,
      assignedToUsers: changed,
      assignedByUser: toPerson(by),
    } as const;
    events.push(log(workspace, record, entry, by));
  }
  return { events };
}

export function changeLabels(
  workspace: WorkspaceData,
  record: ConversationRecord,
  change: SetChange,
  by: SandboxMember,
): Change {
  const { ids, added, removed } = applyTo(record.labelIds, change);
  record.labelIds = ids;
  const payload = { contactId: record.contactId, labels: toLabels(workspace, ids) };
  // Does not collect earlier watchers, unlike the change of assignees: it goes to those who can
  // see the conversation and to the member who acted.
  const events = [toEvent('v1:conversations.label.assigned', record.id, payload, [by.id])];
  for (const operation of operations) {
    const labels = toLabels(workspace, operation === 'ADDED' ? added : removed);
    // An operation without labels leaves no entry, so adding a label that is already there logs
    // nothing.
    if (labels.length === 0) continue;
    const entry = {
      timelineType: 'CONVERSATION_LABEL',
      timestamp: getNextTime(workspace, record.id),
      operation,
      labels,
      assignedByUser: toPerson(by),
    } as const;
    events.push(log(workspace, record, entry, by));
  }
  return { events };
}

/** Deletes conversations and everything that belongs to them. */
export function deleteConversations(workspace: WorkspaceData, ids: readonly string[]): void {
  for (const id of ids) {
    const record = workspace.conversations.get(id);
    if (!record) continue;
    // Must happen before the search for other conversations below, or this one would still count
    // for its handle.
    workspace.conversations.delete(id);
    // The ids of the notes are taken from the timeline, so their documents have to go before it
    // does.
    for (const entry of getEntries(workspace, id))
      if (entry.timelineType === 'NOTE') workspace.noteDocuments.delete(entry.noteId);
    workspace.timelines.delete(id);
    for (const [draftId, { key }] of workspace.drafts)
      if ('conversationId' in key && key.conversationId === id) workspace.drafts.delete(draftId);
    // The contact or the handle may already be gone; then there is nothing to update.
    const handle = workspace.contacts.get(record.contactId)?.handles.find((one) => one.id === record.contactHandleId);
    if (handle)
      handle.hasConversation = [...workspace.conversations.values()].some((one) => one.contactHandleId === handle.id);
  }
}
