import type { TimelineMail, TimelineMessage, TimelineNote } from '../../src/model/timeline';
import { maySeeConversation } from '../data/access';
import type { ContactRecord, ConversationRecord } from '../data/world';
import type { Call } from '../server/api';
import { Refusal } from '../server/Refusal';

export function findConversation({ workspace, member }: Call, id: string): ConversationRecord {
  const record = workspace.conversations.get(id);
  if (!record) throw new Refusal(404, `There is no conversation "${id}"`);
  if (!maySeeConversation(member, record)) throw new Refusal(403, `You have no access to conversation "${id}"`);
  return record;
}

/** Throws if one of the conversations is not found, so that the request changes none. */
export function findConversations(call: Call, ids: readonly string[]): ConversationRecord[] {
  if (ids.length === 0) throw new Refusal(400, 'No conversation was named');
  return ids.map((id) => findConversation(call, id));
}

export function findContact({ workspace }: Call, id: string): ContactRecord {
  const contact = workspace.contacts.get(id);
  if (!contact) throw new Refusal(404, `There is no contact "${id}"`);
  return contact;
}

type Found<Entry> = { record: ConversationRecord; entry: Entry };

function findEntry<Entry>(call: Call, name: string, matches: (entry: object) => entry is Entry & object): Found<Entry> {
  for (const [conversationId, timeline] of call.workspace.timelines)
    for (const entry of timeline) if (matches(entry)) return { record: findConversation(call, conversationId), entry };
  throw new Refusal(404, `There is no ${name}`);
}

export const findMessage = (call: Call, id: string) =>
  findEntry(
    call,
    `message "${id}"`,
    (entry): entry is TimelineMessage | TimelineMail => 'id' in entry && entry.id === id,
  );

export const findNote = (call: Call, id: string) =>
  findEntry(call, `note "${id}"`, (entry): entry is TimelineNote => 'noteId' in entry && entry.noteId === id);
