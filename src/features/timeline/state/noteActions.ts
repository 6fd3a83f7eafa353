import type { ByActor } from '@/core/api/createHttpClient';
import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import { getLightStringFromDocument, type ProsemirrorNode } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';

// Heard by several slices: this file imports none of them.

const readContent = (content: string | ProsemirrorNode) =>
  typeof content === 'string' ? content : getLightStringFromDocument(content);

/** `id`: the conversation under which the notes of its contact are kept. */
type NotesPage = { id: string; contactId: string; page?: number; size?: number };

export const getNotes = createAppThunk(
  'notes/getNotes',
  async ({ id, contactId, page, size }: NotesPage, { signal }) => {
    if (!id) throw new Error('Id is required');
    const { data } = await RestApi.notes.getNotes({ contactId, page, size, signal });
    const notes = data.items.map((note) => ({ ...note, contactId, conversationId: id, reactions: [] }));
    return { notes, page: data.page };
  },
);

/** `note` is as it is shown until the platform knows it. Its content holds mentions as "@[label](id)". */
type NewNote = ByActor & { note: TimelineNote };

/** Only the request itself: the composer's outbox sends through it. */
export const addNote = createAppThunk('chat/addNote', async ({ note, actor }: NewNote): Promise<TimelineNote> => {
  const { contactId, conversationId } = note;
  const { data } = await RestApi.addNote(contactId, note.content, conversationId, { actor });
  return {
    noteId: data.id,
    timelineType: 'NOTE',
    content: readContent(data.content),
    conversationId,
    contactId,
    timestamp: data.timestamp ?? new Date().toISOString(),
    reactions: data.reactions ?? [],
    writtenBy: data.writtenBy,
  };
});

/** `content` holds mentions as "@[label](id)"; `fallback` is the note as it is before. */
type NoteEdit = { content: string; fallback: TimelineNote };

export const editNote = createAppThunk(
  'chat/editNote',
  async ({ content, fallback }: NoteEdit): Promise<TimelineNote> => {
    const { data } = await RestApi.editNote(fallback.noteId, content);
    return {
      noteId: data.id,
      timelineType: 'NOTE',
      content: readContent(data.content),
      conversationId: data.conversationId,
      contactId: data.contactId,
      timestamp: data.createdAt ?? new Date().toISOString(),
      reactions: fallback.reactions ?? [],
      writtenBy: data.writtenBy,
    };
  },
);

type NoteDeletion = { noteId: string; conversationId: string };

export const deleteNote = createAppThunk('chat/deleteNote', async ({ noteId }: NoteDeletion) => {
  await RestApi.deleteNote(noteId);
});
