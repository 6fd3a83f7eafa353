/*
 * Turns stored conversations into the forms that clients receive, and fills in new records. The
 * record holds only ids for its contact, inbox, channel, members and labels, and these are
 * resolved against the workspace at each call, so a renamed label shows up without any change to
 * the conversation. The shorter form for lists is cut from the full one, which keeps their values
 * equal.
 */
import type { Conversation, ConversationLabel } from '../../src/model/conversation';
import { toContactSummary } from './contacts';
import { toPersons } from './people';
import { toInboxReference } from './toInboxReference';
import type { ConversationRecord, WorkspaceData } from './world';

export const toLabels = (workspace: WorkspaceData, labelIds: readonly string[]): ConversationLabel[] =>
  labelIds.flatMap((id) => {
    // A label that no longer exists is left out, so the result can be shorter than the list of
    // ids.
    const label = workspace.labels.get(id);
    return label ? [{ id, name: label.name, color: label.color }] : [];
  });

/**
 * The fields for which `newConversation` has no default. The given fields are spread last there,
 * so they also replace defaults such as the status.
 */
type RequiredField = 'id' | 'type' | 'inboxId' | 'channelId' | 'contactId' | 'contactHandleId' | 'lastActivity';

/** An open conversation with the given fields. All others are empty. */
export const newConversation = (
  fields: Pick<ConversationRecord, RequiredField> & Partial<ConversationRecord>,
): ConversationRecord => ({
  status: 'OPEN',
  assignedUserIds: [],
  labelIds: [],
  highlighted: false,
  unreadCount: 0,
  snoozedUntil: null,
  snoozeReminder: null,
  openUntil: null,
  waitingSince: null,
  mailSubject: null,
  closedForAnswers: false,
  ...fields,
});

/** The conversation in the form that clients receive. */
export function toConversation(workspace: WorkspaceData, record: ConversationRecord): Conversation {
  // A missing contact does not fail: the result then holds only its id, and the email is null. A
  // missing channel is treated the same way.
  const contact = workspace.contacts.get(record.contactId);
  // The handle that this conversation uses. Its email can differ from the one in the contact's
  // summary, which comes from the first mail handle.
  const handle = contact?.handles.find((one) => one.id === record.contactHandleId);
  return {
    id: record.id,
    type: record.type,
    status: record.status,
    inbox: toInboxReference(workspace, record.inboxId),
    inboxId: record.inboxId,
    contact: contact ? toContactSummary(contact) : { id: record.contactId },
    assignedUsers: toPersons(workspace, record.assignedUserIds),
    labels: toLabels(workspace, record.labelIds),
    unreadCount: record.unreadCount,
    highlighted: record.highlighted,
    lastActivity: record.lastActivity,
    snoozedUntil: record.snoozedUntil,
    snoozeReminder: record.snoozeReminder,
    openUntil: record.openUntil,
    messageChannelConfiguration: workspace.channels.get(record.channelId) ?? { id: record.channelId },
    contactHandleId: record.contactHandleId,
    email: handle?.email ?? null,
    isNylasV2: record.closedForAnswers,
  };
}

/** The conversation in the form that live events for lists contain. */
export function toListConversation(workspace: WorkspaceData, record: ConversationRecord) {
  // Builds the full form and picks from it, so a change to one of these fields there also reaches
  // the lists.
  const { id, lastActivity, inbox, openUntil, unreadCount, assignedUsers, status, highlighted } = toConversation(
    workspace,
    record,
  );
  return { id, lastActivity, inbox, openUntil, unreadCount, assignedUsers, status, highlighted };
}
