/*
 * Turns a draft key, which names either a conversation or a channel with a contact handle, into
 * the recipient that clients receive. Both kinds of key run through the same lookups, and whatever
 * is not found becomes an empty string or "OTHER" instead of an error.
 */
import type { DraftKey, DraftRecipient } from '../../src/model/draft';
import { getNameOrAddress } from './contacts';
import { toInboxReference } from './toInboxReference';
import type { WorkspaceData } from './world';

/** The recipient of a draft or a sent message. */
export function toRecipient(workspace: WorkspaceData, key: DraftKey): DraftRecipient {
  const conversation = 'conversationId' in key ? workspace.conversations.get(key.conversationId) : undefined;
  const place = 'channelId' in key ? key : conversation;
  const channelId = place?.channelId ?? '';
  const handleId = place?.contactHandleId ?? '';
  const channel = workspace.channels.get(channelId);
  const inboxId = conversation?.inboxId ?? channel?.inboxId ?? '';
  // A key without a conversation names no contact, so the contacts are searched for the one that
  // owns the handle.
  const contact = conversation
    ? workspace.contacts.get(conversation.contactId)
    : [...workspace.contacts.values()].find((one) => one.handles.some((handle) => handle.id === handleId));
  return {
    type: conversation ? 'CONVERSATION' : 'CHANNEL_AND_CONTACT_HANDLE',
    conversation: conversation ? { id: conversation.id } : null,
    inbox: toInboxReference(workspace, inboxId),
    channel: { id: channelId, type: channel?.channelConfigurationType ?? 'OTHER' },
    contact: { id: contact?.id ?? '', displayName: contact ? getNameOrAddress(contact) : '' },
    contactHandle: { id: handleId },
  };
}
