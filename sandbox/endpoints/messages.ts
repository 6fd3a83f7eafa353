/*
 * Handles sending, reading, resending, deleting and reacting to messages in customer
 * conversations. Sending finds the receiver and checks the content, then begins or continues the
 * conversation, adds the messages and announces them. After that, timers move them from SENT over
 * DELIVERED to READ. Resending sets a failed message back to SENT and lets it run through the same
 * steps.
 */
import { toSlot } from '../../src/model/draft';
import { announce } from '../data/changes/Change';
import { markAsRead } from '../data/changes/conversationChanges';
import { deleteMessage, type MessageContent, react, sendAsMember, setDelivery } from '../data/changes/messageChanges';
import type { AnyMessage } from '../data/messages';
import { toSender } from '../data/people';
import type { ConversationRecord, WorkspaceData } from '../data/world';
import type { Endpoints, Sandbox } from '../server/api';
import { Refusal } from '../server/Refusal';
import { findMessage } from './find';
import { findReceiver } from './findReceiver';
import { readMessage } from './readMessage';

/** Marks the message as delivered and later as read. */
function deliver(
  sandbox: Sandbox,
  workspace: WorkspaceData,
  record: ConversationRecord,
  messages: readonly AnyMessage[],
) {
  // Both steps are scheduled at once, so each delay counts from the sending: READ comes 2,600
  // after DELIVERED, not 3,500.
  const steps = [
    { delay: 900, from: 'SENT', to: 'DELIVERED' },
    { delay: 3_500, from: 'DELIVERED', to: 'READ' },
  ] as const;
  for (const { delay, from, to } of steps)
    sandbox.after(delay, () => {
      // The conversation may have been removed while the timer was running.
      if (!workspace.conversations.has(record.id)) return;
      // A message is moved only from the expected status, so one that is FAILED by then stays
      // FAILED.
      for (const message of messages)
        if (message.deliveryStatus === from) announce(sandbox, workspace, setDelivery(record, message, to));
    });
}

function refuseUnlessFailed({ deliveryStatus }: AnyMessage) {
  if (deliveryStatus !== 'FAILED') throw new Refusal(409, 'Only a message that could not be sent can be changed');
}

export const messages: Endpoints = (api) => {
  api.post('/v4/messages', (call) => {
    const { workspace, member, fields } = call;
    const receiver = findReceiver(call, fields.fields('receiver'));
    // Check everything first, so that a refused message does not leave an empty conversation.
    const content: MessageContent = readMessage(call, fields.fields('payload'), receiver);
    const record = receiver.begin(api.world, content.subject ?? null);
    const change = sendAsMember(api.world, workspace, record, content, toSender(member));
    // Sending uses up the member's own drafts for this receiver; those of colleagues stay.
    // Deleting from a Map while iterating over it is allowed.
    for (const [id, draft] of workspace.drafts)
      if (draft.memberId === member.id && draft.group === 'MESSAGE' && toSlot(draft.key) === toSlot(receiver.draftKey))
        workspace.drafts.delete(id);
    announce(api, workspace, change);
    deliver(api, workspace, record, change.objects);
    return { objects: change.objects, conversation: { id: record.id } };
  });

  api.put('/v1/messages/:id/read', (call) => {
    const { record, entry } = findMessage(call, call.params.id);
    // Passes on the time of the message, not its id, so later messages stay unread.
    markAsRead(call.workspace, record, entry.timestamp);
    return undefined;
  });

  api.post('/v1/messages/:id/resend', (call) => {
    const { record, entry } = findMessage(call, call.params.id);
    refuseUnlessFailed(entry);
    // The status has to be SENT by the time the first delivery step runs, or that step would skip
    // the message.
    announce(api, call.workspace, setDelivery(record, entry, 'SENT'));
    deliver(api, call.workspace, record, [entry]);
    return undefined;
  });

  api.delete('/v1/messages/:id', (call) => {
    const { record, entry } = findMessage(call, call.params.id);
    refuseUnlessFailed(entry);
    deleteMessage(call.workspace, record, entry);
    return undefined;
  });

  api.post('/v3/messages/:id/reactions', (call) => {
    const { workspace, member, fields, params } = call;
    const emoji = fields.text('emoji');
    const operation = fields.oneOf('operation', ['ADD', 'REMOVE']);
    const { record, entry } = findMessage(call, params.id);
    const channel = workspace.channels.get(record.channelId);
    if (entry.timelineType === 'MAIL' || channel?.channelConfigurationType !== 'WHATS_APP_CLOUD_DIRECT')
      throw new Refusal(409, 'This channel has no reactions');
    // Removing an emoji that no member has set changes nothing and still succeeds. Null stands for
    // taking the reaction away.
    if (operation === 'ADD' || entry.reactions?.some((one) => one.actor === 'USER' && one.emoji === emoji))
      announce(api, workspace, react(record, entry, operation === 'ADD' ? emoji : null, member));
    return undefined;
  });
};
