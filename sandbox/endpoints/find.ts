/*
 * Looks up the records that requests name by id and throws a `Refusal` if there is none, so
 * handlers can use the result without checking it. Records kept in a map by id go through `find`,
 * while handles, messages and notes are searched for inside their contacts or timelines. Whatever
 * belongs to a conversation passes through `findConversation`, which also checks that the member
 * may see it.
 */
import type { ContactHandle } from '../../src/model/contact';
import type { MessageChannel } from '../../src/model/conversation';
import type { TimelineNote, TimelineObject } from '../../src/model/timeline';
import { maySeeConversation } from '../data/access';
import { type AnyMessage, isMessage } from '../data/messages';
import type { ContactRecord, ConversationRecord, SandboxFile, SandboxInbox, SandboxMember } from '../data/world';
import type { Call } from '../server/api';
import { Refusal } from '../server/Refusal';

/** Finds a record or refuses the request. What several files look for has a function of its own below. */
export function find<Thing>(table: ReadonlyMap<string, Thing>, id: string, kind: string): Thing {
  const found = table.get(id);
  // The kind appears only in the message, so the client can tell which of several ids was wrong.
  if (found === undefined) throw new Refusal(404, `There is no ${kind} "${id}"`);
  return found;
}

export const findContact = ({ workspace }: Call, id: string): ContactRecord => find(workspace.contacts, id, 'contact');
export const findMember = ({ workspace }: Call, id: string): SandboxMember => find(workspace.members, id, 'member');
export const findChannel = ({ workspace }: Call, id: string): MessageChannel => find(workspace.channels, id, 'channel');
export const findInbox = ({ workspace }: Call, id: string): SandboxInbox => find(workspace.inboxes, id, 'inbox');
export const findFile = ({ workspace }: Call, id: string): SandboxFile => find(workspace.files, id, 'file');

/**
 * An unknown id gives 404 and a conversation the member may not see gives 403. The stored record
 * itself is returned, so callers change it in place.
 */
export function findConversation({ workspace, member }: Call, id: string): ConversationRecord {
  const record = find(workspace.conversations, id, 'conversation');
  if (!maySeeConversation(member, record)) throw new Refusal(403, `You have no access to conversation "${id}"`);
  return record;
}

/** Throws if one of the conversations is not found, so that the request changes none. */
export function findConversations(call: Call, ids: readonly string[]): ConversationRecord[] {
  // An empty list is refused as well, so a request without ids does not pass as a success that did
  // nothing.
  if (ids.length === 0) throw new Refusal(400, 'No conversation was named');
  return ids.map((id) => findConversation(call, id));
}

/**
 * Handles are stored only within their contacts, so this goes through all of them and returns the
 * owner along with the handle.
 */
export function findHandle({ workspace }: Call, id: string): { contact: ContactRecord; handle: ContactHandle } {
  for (const contact of workspace.contacts.values())
    for (const handle of contact.handles) if (handle.id === id) return { contact, handle };
  throw new Refusal(404, `There is no contact handle "${id}"`);
}

type Found<Entry> = { record: ConversationRecord; entry: Entry };

/**
 * Searches the timelines one after the other and stops at the first match. `matches` is a type
 * guard, so the entry comes back with its exact type, and `name` is used only for the 404 message.
 */
function findEntry<Entry extends TimelineObject>(
  call: Call,
  name: string,
  matches: (entry: TimelineObject) => entry is Entry,
): Found<Entry> {
  for (const [conversationId, timeline] of call.workspace.timelines) {
    const entry = timeline.find(matches);
    // Access is checked only once the entry is found, so an entry in a hidden conversation gives
    // 403 and not 404.
    if (entry) return { record: findConversation(call, conversationId), entry };
  }
  throw new Refusal(404, `There is no ${name}`);
}

/**
 * `isMessage` comes first because a timeline also holds other entries, such as notes, which are
 * identified by `noteId`.
 */
export const findMessage = (call: Call, id: string) =>
  findEntry(call, `message "${id}"`, (entry): entry is AnyMessage => isMessage(entry) && entry.id === id);

export const findNote = (call: Call, id: string) =>
  findEntry(
    call,
    `note "${id}"`,
    (entry): entry is TimelineNote => entry.timelineType === 'NOTE' && entry.noteId === id,
  );
