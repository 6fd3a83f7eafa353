import type { ByActor } from '@/core/api/createHttpClient';
import { RestApi } from '@/core/api/RestApi';
import { inTurn } from '@/core/store/inTurn';
import { createAppThunk } from '@/core/store/store';
import type { Page } from '@/model/page';
import { getLightStringFromDocument, type ProsemirrorNode, toDocument } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import type { V2Note } from './notes';

// Several slices handle these actions. To avoid circular imports this file must import no slice.

const readContent = (content: string | ProsemirrorNode) =>
  typeof content === 'string' ? content : getLightStringFromDocument(content);

/** `id` is that of the conversation, by which the store keeps the notes of the contact. */
type NotesPage = { id: string; contactId: string; page?: number; size?: number };
export type NotesAnswer = { notes: V2Note[]; page: Page };

export const getNotes = createAppThunk(
  'notes/getNotes',
  async ({ id, contactId, page, size }: NotesPage, { signal }): Promise<NotesAnswer> => {
    if (!id) throw new Error('Id is required');
    const { data } = await RestApi.getNotes({ contactId, page, size, signal });
    const notes = data.items.map((note) => ({
      ...note,
      content: toDocument(note.content),
      contactId,
      conversationId: id,
      reactions: [],
    }));
    return { notes, page: data.page };
  },
);

/** Mentions in the content of `note` are written as "@[name](id)". */
export type NewNote = ByActor & { note: TimelineNote };

/** Only sends the request. `sendContent` calls it, and handles failures and the composer. */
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

/** Mentions in `content` are written as "@[name](id)". `fallback` is the note before the change. */
type NoteEdit = { content: string; fallback: TimelineNote };

export const editNote = createAppThunk(
  'chat/editNote',
  async ({ content, fallback }: NoteEdit): Promise<TimelineNote> => {
    const { data } = await inTurn([fallback.noteId], () => RestApi.editNote(fallback.noteId, content));
    return {
      noteId: data.id,
      timelineType: 'NOTE',
      content: readContent(data.content),
      conversationId: data.conversationId,
      contactId: data.contactId,
      timestamp: data.createdAt ?? fallback.timestamp,
      reactions: fallback.reactions,
      writtenBy: data.writtenBy,
    };
  },
);

type NoteDeletion = { noteId: string; conversationId: string };

export const deleteNote = createAppThunk('chat/deleteNote', async ({ noteId }: NoteDeletion) => {
  await inTurn([noteId], () => RestApi.deleteNote(noteId));
});
