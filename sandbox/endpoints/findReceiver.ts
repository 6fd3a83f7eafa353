import type { DraftKey } from '../../src/model/draft';
import { newConversation } from '../data/conversations';
import { canBeginWith } from '../data/toHandleType';
import type { ConversationRecord, World } from '../data/world';
import type { Call } from '../server/api';
import { Refusal } from '../server/Refusal';
import type { Fields } from '../server/reader';
import { findChannel, findConversation, findHandle } from './find';

export type Receiver = {
  /** Null if this message begins a new conversation. */
  conversation: ConversationRecord | null;
  channelId: string;
  /** Returns the conversation. Creates it if there is none yet. */
  begin: (world: World, subject: string | null) => ConversationRecord;
  /** The key of drafts for this receiver. */
  draftKey: DraftKey;
};

/**
 * Finds the receiver: a conversation, or a channel and a handle. If these already
 * have a conversation, it is continued, except for mails.
 */
export function findReceiver(call: Call, fields: Fields): Receiver {
  const { workspace, member } = call;
  if (fields.oneOf('type', ['CONVERSATION', 'CHANNEL_AND_CONTACT_HANDLE']) === 'CONVERSATION') {
    const conversation = findConversation(call, fields.text('conversationId'));
    return {
      conversation,
      channelId: conversation.channelId,
      begin: () => conversation,
      draftKey: { conversationId: conversation.id },
    };
  }
  const channel = findChannel(call, fields.text('channelId'));
  const { id: channelId } = channel;
  const { contact, handle } = findHandle(call, fields.text('contactHandleId'));
  if (!member.inboxIds.includes(channel.inboxId))
    throw new Refusal(403, 'You have no access to the inbox of this channel');
  if (!canBeginWith(handle, channel.type))
    throw new Refusal(409, `A ${channel.type} channel cannot write to a ${handle.type} handle`);

  const draftKey = { channelId, contactHandleId: handle.id };
  const existing = [...workspace.conversations.values()].find(
    (one) => channel.type !== 'MAIL' && one.channelId === channelId && one.contactHandleId === handle.id,
  );
  if (existing) {
    const conversation = findConversation(call, existing.id);
    return { conversation, channelId, begin: () => conversation, draftKey };
  }
  return {
    conversation: null,
    channelId,
    draftKey,
    begin: (world, subject) => {
      const record = newConversation({
        id: world.nextId('conversation'),
        type: channel.type,
        inboxId: channel.inboxId,
        channelId,
        contactId: contact.id,
        contactHandleId: handle.id,
        // Assign the conversation to its author if they can only see their own ones.
        assignedUserIds: member.role === 'USER' ? [member.id] : [],
        lastActivity: { type: 'MESSAGE', sentAt: new Date().toISOString(), payload: null },
        mailSubject: subject,
      });
      handle.hasConversation = true;
      workspace.conversations.set(record.id, record);
      workspace.timelines.set(record.id, []);
      return record;
    },
  };
}
