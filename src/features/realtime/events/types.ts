/*
 * Describes the payloads of live events about conversations, notes, contacts and workflows. The
 * listener hooks name these types when they bind an event, and pass the payload on to the code
 * that changes the store. Nothing checks a payload at run time, so a wrong type here shows up only
 * in the handlers.
 */
import type { Channel } from 'pusher-js';
import type { CustomerContact } from '@/features/contacts/state/types';
import type { ContactListReference } from '@/model/contact';
import type {
  Conversation,
  ConversationLabel,
  ConversationStatusValue,
  UnreadConversation,
} from '@/model/conversation';
import type { Person } from '@/model/people';
import type { TimelineMail, TimelineMessage, TimelineNote, TimelineObject } from '@/model/timeline';
import type { WorkflowRun } from '@/model/workflow';

/** The props of hooks that listen to events of the active workspace. */
export type ListenerProps = { channel?: Channel };

/** The fields of a conversation that the inbox list needs. */
export type ListConversation = Pick<Conversation, 'lastActivity' | 'inbox' | 'openUntil' | 'assignedUsers'> &
  Pick<UnreadConversation, 'id' | 'unreadCount' | 'status' | 'highlighted'>;

/** Lists and counts are those after the message, never differences. */
export type NewMessageEvent = {
  conversation: Conversation;
  listConversation: ListConversation;
  timelineObject: TimelineObject;
};
export type MessageUpdateEvent = { conversationId: string; timelineObject: TimelineMessage | TimelineMail };

/**
 * New and changed notes share this shape; `useNotes` tells them apart by the event's name.
 */
export type NoteEvent = { timelineObject: TimelineNote };
export type NoteDeletedEvent = { conversationId: string; noteId: string };

export type LabelsAssignedEvent = { conversationId: string; labels: ConversationLabel[]; contactId: string };
export type ConversationStatusEvent = { conversationId: string; status: ConversationStatusValue };
export type AssigneesChangedEvent = { conversationId: string; users: (Partial<Person> & { id: string })[] };
export type InboxChangedEvent = { conversationId: string; inboxId: string };

/**
 * The payload does not say what happened to the snooze. `useSnooze` adds that from the event's
 * name.
 */
export type SnoozeEvent = {
  conversationId: string;
  timestamp: string;
  snoozedUntil?: string;
  changedByUser?: Person;
};

export type ContactListsEvent = { contactId: string; contactLists: ContactListReference[] };
/**
 * `useContacts` lays `contactDetails` over `contact`, so a field that is in both comes from the
 * details.
 */
export type ContactUpdatedEvent = { contact: CustomerContact; contactDetails: Partial<CustomerContact> };

/**
 * `useWorkflows` ignores an event whose run has no contact id.
 */
export type WorkflowStatusEvent = { workflowRunDTO?: Partial<WorkflowRun> };
