/*
 * Adds, edits and deletes the notes in a conversation, and handles reactions to them. A note lives
 * in two places: the timeline entry holds a light string, and `noteDocuments` holds the full
 * document under the note's id. Adding, editing and deleting keep both in step and then refresh
 * the last activity, while a reaction touches only the entry. Each change returns an event, but
 * only a new note returns pushes, for the members it mentions.
 */
import { getLightStringFromDocument, type ProsemirrorNode } from '../../../src/model/richText';
import type { TimelineNote } from '../../../src/model/timeline';
import { refreshLastActivity } from '../lastActivity';
import { getMentions } from '../noteText';
import { toPerson, toPersons } from '../people';
import type { ConversationRecord, SandboxMember, WorkspaceData, World } from '../world';
import { addEntry, type Change, getNextTime, removeEntry, toEvent } from './Change';

const toNoteEvent = (event: string, record: ConversationRecord, note: TimelineNote, by: SandboxMember) =>
  toEvent(event, record.id, { timelineObject: note }, [by.id]);

/**
 * The set gives a member one push however often the note mentions them. Authors who mention
 * themselves get none.
 */
const toPushes = (record: ConversationRecord, document: ProsemirrorNode, by: SandboxMember) =>
  [...new Set(getMentions(document))]
    .filter((memberId) => memberId !== by.id)
    .map((memberId) => ({ memberId, data: { notificationType: 'MENTIONED_IN_NOTE', conversationId: record.id } }));

export function addNote(
  world: World,
  workspace: WorkspaceData,
  record: ConversationRecord,
  document: ProsemirrorNode,
  by: SandboxMember,
): Change & { note: TimelineNote } {
  const note = addEntry<TimelineNote>(workspace, record.id, {
    timelineType: 'NOTE',
    timestamp: getNextTime(workspace, record.id),
    noteId: world.nextId('note'),
    conversationId: record.id,
    contactId: record.contactId,
    content: getLightStringFromDocument(document),
    writtenBy: { ...toPerson(by), profilePictureUrl: by.profilePicture ?? null },
    reactions: [],
  });
  // Uses the id that the entry has just received, so the entry must be made first.
  workspace.noteDocuments.set(note.noteId, document);
  refreshLastActivity(workspace, record);
  return { note, events: [toNoteEvent('v1:notes.new', record, note, by)], pushes: toPushes(record, document, by) };
}

export function editNote(
  workspace: WorkspaceData,
  record: ConversationRecord,
  note: TimelineNote,
  document: ProsemirrorNode,
  by: SandboxMember,
): Change {
  // The entry is changed in place and keeps its id, time and reactions. Members whom the edit
  // mentions for the first time get no push.
  note.content = getLightStringFromDocument(document);
  workspace.noteDocuments.set(note.noteId, document);
  refreshLastActivity(workspace, record);
  return { events: [toNoteEvent('v1:notes.update', record, note, by)] };
}

export function deleteNote(
  workspace: WorkspaceData,
  record: ConversationRecord,
  note: TimelineNote,
  by: SandboxMember,
): Change {
  removeEntry(workspace, record.id, note);
  workspace.noteDocuments.delete(note.noteId);
  refreshLastActivity(workspace, record);
  // The note is gone by now, so the event names only its id.
  return { events: [toEvent('v1:notes.delete', record.id, { noteId: note.noteId }, [by.id])] };
}

export function reactToNote(
  workspace: WorkspaceData,
  record: ConversationRecord,
  note: TimelineNote,
  { emojiUnicode, operation }: { emojiUnicode: string; operation: 'ADD' | 'REMOVE' },
  by: SandboxMember,
): Change {
  // Reactions are grouped by emoji, each group with the ids of its members.
  const known = note.reactions ?? [];
  const before = known.find((reaction) => reaction.emojiUnicode === emojiUnicode)?.userIds ?? [];
  // The member is taken out first and then put back for `ADD`. Adding twice therefore counts once:
  // with ["a", "b"], another `ADD` by "a" gives ["b", "a"]. A `REMOVE` without an earlier reaction
  // changes nothing.
  const userIds = [...before.filter((id) => id !== by.id), ...(operation === 'ADD' ? [by.id] : [])];
  const others = known.filter((reaction) => reaction.emojiUnicode !== emojiUnicode);
  // A group that loses its last member disappears. A group that still has members moves to the end
  // of the list.
  note.reactions =
    userIds.length > 0 ? [...others, { emojiUnicode, userIds, users: toPersons(workspace, userIds) }] : others;
  return { events: [toNoteEvent('v1:notes.update', record, note, by)] };
}
