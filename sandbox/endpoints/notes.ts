/*
 * Lists the notes about a contact and lets members add, edit, delete and react to notes in
 * conversations. Callers send and receive the content as a rich-text document, while the timeline
 * entry keeps its own form of it. Each change first finds its conversation or note, then is
 * applied and announced.
 */
import type { ProsemirrorNode } from '../../src/model/richText';
import type { TimelineNote } from '../../src/model/timeline';
import { maySeeConversation } from '../data/access';
import { announce } from '../data/changes/Change';
import { addNote, deleteNote, editNote, reactToNote } from '../data/changes/noteChanges';
import { getEntries } from '../data/messages';
import { toNoteDocument } from '../data/noteText';
import type { Call, Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { isDocumentEmpty, readDocument } from './documents';
import { findContact, findConversation, findNote } from './find';

/**
 * Shared by adding and editing, so a note cannot be emptied by an edit either.
 */
function readNote(call: Call): ProsemirrorNode {
  const document = readDocument(call.fields, 'content');
  if (isDocumentEmpty(document)) throw new Refusal(409, 'A note needs a text');
  return document;
}

export const notes: Endpoints = (api) => {
  // Prefers the stored document and converts the entry's content only if there is none.
  const toContent = ({ workspace }: Call, note: TimelineNote) =>
    workspace.noteDocuments.get(note.noteId) ?? toNoteDocument(workspace, note.content);

  api.get('/v2/contacts/:id/notes', (call) => {
    const { workspace, member, query, params } = call;
    const contact = findContact(call, params.id);
    // Gathers the notes from all conversations with the contact. Those the member may not see are
    // dropped before paging, so they neither fill a page nor leave gaps. Comparing b with a puts
    // the newest first.
    const found = [...workspace.conversations.values()]
      .filter((record) => record.contactId === contact.id && maySeeConversation(member, record))
      .flatMap((record) => getEntries(workspace, record.id))
      .filter((entry) => entry.timelineType === 'NOTE')
      .sort((a, b) => b.timestamp.localeCompare(a.timestamp));
    const { items, page } = paged(found, query, 10);
    return {
      items: items.map((note) => ({
        id: note.noteId,
        content: toContent(call, note),
        createdAt: note.timestamp,
        writtenBy: note.writtenBy,
      })),
      page,
    };
  });

  api.post('/v2/notes', (call) => {
    const { workspace, member, fields } = call;
    const record = findConversation(call, fields.text('conversationId'));
    // The conversation alone determines the contact, so the field serves as a cross-check. A
    // mismatch is refused before anything is added.
    if (fields.text('contactId') !== record.contactId)
      throw new Refusal(400, `"contactId": conversation "${record.id}" belongs to contact "${record.contactId}"`);
    const content = readNote(call);
    const change = addNote(api.world, workspace, record, content, member);
    announce(api, workspace, change);
    const { noteId: id, timestamp, reactions, writtenBy } = change.note;
    return { id, content, timestamp, reactions, writtenBy };
  });

  api.put('/v2/notes/:id', (call) => {
    const { record, entry } = findNote(call, call.params.id);
    const content = readNote(call);
    announce(api, call.workspace, editNote(call.workspace, record, entry, content, call.member));
    // The creation time is the entry's timestamp, and the content is the document just read.
    const { noteId: id, contactId, conversationId, timestamp: createdAt, writtenBy } = entry;
    return { id, contactId, conversationId, content, createdAt, writtenBy };
  });

  api.put('/v2/notes/deleted', (call) => {
    // All notes are looked up before the first is deleted, so one unknown id refuses the whole
    // request and leaves the others untouched.
    const found = call.fields.texts('ids').map((id) => findNote(call, id));
    for (const { record, entry } of found)
      announce(api, call.workspace, deleteNote(call.workspace, record, entry, call.member));
    return undefined;
  });

  api.post('/v1/notes/:id/reactions', (call) => {
    const { workspace, member, fields, params } = call;
    const emojiUnicode = fields.text('emojiUnicode');
    const operation = fields.oneOf('noteReactionOperation', ['ADD', 'REMOVE']);
    const { record, entry } = findNote(call, params.id);
    // The operation is passed on as it is, without checking here whether the member has such a
    // reaction.
    announce(api, workspace, reactToNote(workspace, record, entry, { emojiUnicode, operation }, member));
    return undefined;
  });
};
