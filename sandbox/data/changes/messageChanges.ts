/*
 * Adds messages to customer conversations and changes their delivery status and reactions. A
 * member's message and a customer's message go through the same builder, where a null sender makes
 * the entry inbound and unread. The caller then updates the conversation record in place,
 * refreshes its last activity and returns the events for the new entries. A customer's message
 * does more: it raises the unread count, can end a snooze or reopen a finished conversation, and
 * returns pushes. Events and pushes are only returned here, so delivering them is up to the
 * caller.
 */
import type { DeliveryStatusValue, MessageSender, TimelineMessage } from '../../../src/model/timeline';
import { getWatchers } from '../access';
import { toAttachment } from '../attachments';
import { refreshLastActivity } from '../lastActivity';
import type { AnyMessage } from '../messages';
import { systemPerson, toPerson } from '../people';
import { replyWindowHours } from '../replyWindowHours';
import type { ConversationRecord, SandboxFile, SandboxMember, WorkspaceData, World } from '../world';
import { addEntry, type Change, getNextTime, type Push, removeEntry, toEntryEvent, toEvent } from './Change';
import { endSnoozeByMessage } from './snoozeChanges';

/**
 * In milliseconds, so that it can be added to `Date.now()`.
 */
const HOUR = 3_600_000;

export type MessageContent = {
  text: string;
  subject?: string | null;
  files: SandboxFile[];
  repliedTo?: TimelineMessage | null;
  /** Header, buttons and other parts of a template. */
  toExtras?: (messageId: string, sentAt: string) => Partial<TimelineMessage>;
};

/** Adds a message to the timeline: one mail, or one message for each file and one for the text. */
function addMessages(
  world: World,
  workspace: WorkspaceData,
  record: ConversationRecord,
  { text, subject, files, repliedTo = null, toExtras }: MessageContent,
  sender: MessageSender | null,
): AnyMessage[] {
  // Takes a fresh id and time on each call, so it must run once per entry. Both are fixed before
  // the object is built because the attachments repeat them.
  const toSent = (attached: SandboxFile[]) => {
    const id = world.nextId('message');
    const timestamp = getNextTime(workspace, record.id);
    return {
      id,
      timestamp,
      attachments: attached.map((file) => toAttachment(file, { messageId: id, sentAt: timestamp, sentBy: sender })),
      deliveryStatus: sender ? ('SENT' as const) : ('READ' as const),
      readStatus: sender ? ('READ' as const) : ('UNREAD' as const),
      messageSource: sender?.messageSource ?? 'INBOUND',
      ...(sender && { sentBySource: sender, sentBy: sender }),
    };
  };
  if (record.type === 'MAIL') {
    // Runs of spaces and line breaks shrink to one space before the cut, so they do not use up the
    // 140 characters: "Hello,\n\n  Ann" becomes "Hello, Ann".
    const excerpt = text.replace(/\s+/g, ' ').trim().slice(0, 140);
    // One entry carries all files. An empty subject counts as missing: with the record's subject
    // "Offer" it becomes "Re: Offer", and without one it stays empty.
    const mail = {
      ...toSent(files),
      timelineType: 'MAIL' as const,
      subject: subject || (record.mailSubject ? `Re: ${record.mailSubject}` : ''),
      excerpt,
      text,
      htmlUrl: '',
    };
    return [addEntry(workspace, record.id, mail)];
  }
  // The extras are spread last, so a template can replace any field set here, and they get the id
  // and time of this very entry. A quoted message loses its own quote, which keeps quotes one
  // level deep.
  const addMessage = (payload: string, attached: SandboxFile[], toMore?: MessageContent['toExtras']) => {
    const sent = toSent(attached);
    return addEntry<TimelineMessage>(workspace, record.id, {
      ...sent,
      timelineType: 'MESSAGE',
      payload,
      reactions: [],
      repliedToMessage: repliedTo && { ...repliedTo, repliedToMessage: null },
      forwarded: false,
      conversationType: record.type,
      ...toMore?.(sent.id, sent.timestamp),
    });
  };
  // Files come first and the text last: two files and a text give three entries, in that order.
  const messages = files.map((file) => addMessage('', [file]));
  // A template gets its entry even when its text is empty. Without files, text and extras, the
  // list stays empty.
  if (text || toExtras) messages.push(addMessage(text, [], toExtras));
  return messages;
}

export function sendAsMember(
  world: World,
  workspace: WorkspaceData,
  record: ConversationRecord,
  content: MessageContent,
  sender: MessageSender,
): Change & { objects: AnyMessage[] } {
  const objects = addMessages(world, workspace, record, content, sender);
  // The answer ends the customer's wait, so the next customer message starts a new one.
  record.waitingSince = null;
  refreshLastActivity(workspace, record);
  return { objects, events: objects.map((entry) => toEntryEvent(workspace, record, entry, [sender.id])) };
}

/**
 * The type depends on who receives it. If only Ann is assigned, the same message is `ASSIGNED_ME`
 * for her and `ASSIGNED_OTHERS` for another watcher.
 */
function getNotificationType({ assignedUserIds }: ConversationRecord, memberId: string) {
  if (assignedUserIds.length === 0) return 'NEW_MESSAGE_UNASSIGNED';
  return assignedUserIds.includes(memberId) ? 'NEW_MESSAGE_ASSIGNED_ME' : 'NEW_MESSAGE_ASSIGNED_OTHERS';
}

/** The push notifications for a customer's message. */
const toPushes = (workspace: WorkspaceData, record: ConversationRecord): Push[] =>
  getWatchers(workspace, record.id).map(({ id }) => ({
    memberId: id,
    data: { notificationType: getNotificationType(record, id), conversationId: record.id },
  }));

/** Adds a customer's message and opens the conversation again, except in spam and trash. */
export function writeAsCustomer(
  world: World,
  workspace: WorkspaceData,
  record: ConversationRecord,
  content: MessageContent,
): Change & { objects: AnyMessage[] } {
  const objects = addMessages(world, workspace, record, content, null);
  const [first] = objects;
  // Counts entries, not calls: outside mail, a photo with a text adds 2.
  record.unreadCount += objects.length;
  // An earlier time stays, so this holds the first message since the last answer and not the
  // latest one.
  record.waitingSince ??= first?.timestamp ?? null;
  // Each customer message restarts the window from the present moment. If the type has no hours,
  // `openUntil` keeps its value.
  const hours = replyWindowHours(record.type);
  if (hours) record.openUntil = new Date(Date.now() + hours * HOUR).toISOString();
  refreshLastActivity(workspace, record);

  const change: Change = { events: [], pushes: toPushes(workspace, record) };
  // Waking sets the status to `OPEN`, so the check for `DONE` below cannot apply as well. Its
  // events go out before those of the message.
  if (record.status === 'SNOOZED') change.events.push(...endSnoozeByMessage(workspace, record).events);
  // Remembered because the status changes before the events about it are added, which follow those
  // of the message.
  const wasDone = record.status === 'DONE';
  if (wasDone) record.status = 'OPEN';
  change.events.push(...objects.map((entry) => toEntryEvent(workspace, record, entry)));
  if (wasDone) {
    const entry = addEntry(workspace, record.id, {
      timelineType: 'CONVERSATION_STATUS',
      timestamp: getNextTime(workspace, record.id),
      statusFrom: 'DONE',
      statusTo: 'OPEN',
      changedByUser: systemPerson,
    });
    change.events.push(
      toEvent('v1:conversations.status', record.id, { status: 'OPEN' }),
      toEntryEvent(workspace, record, entry),
    );
  }
  return { ...change, objects };
}

export function setDelivery(
  record: ConversationRecord,
  message: AnyMessage,
  deliveryStatus: DeliveryStatusValue,
): Change {
  // Changes the given object itself, so it has to be the one that the timeline holds. The event
  // carries the whole message.
  message.deliveryStatus = deliveryStatus;
  return { events: [toEvent('v1:messages.update', record.id, { timelineObject: message })] };
}

/** Sets the company's reaction, or removes it with null. The company and the customer have one each. */
export function react(
  record: ConversationRecord,
  message: TimelineMessage,
  emoji: string | null,
  by: SandboxMember,
): Change {
  // Only the customer's reaction is kept, so a new one from the company replaces the old one, even
  // if another member had set it.
  const customers = (message.reactions ?? []).filter((reaction) => reaction.actor === 'CONTACT');
  message.reactions = emoji === null ? customers : [...customers, { actor: 'USER', emoji, user: toPerson(by) }];
  return { events: [toEvent('v1:messages.update', record.id, { timelineObject: message }, [by.id])] };
}

/**
 * Returns no events, unlike the other changes. The refresh comes after the removal so that it
 * works on the timeline without this message.
 */
export function deleteMessage(workspace: WorkspaceData, record: ConversationRecord, message: AnyMessage): void {
  removeEntry(workspace, record.id, message);
  refreshLastActivity(workspace, record);
}
