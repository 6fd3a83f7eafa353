/*
 * Lists, adds, edits and deletes the notes of a contact. Callers pass plain text;
 * `getDocumentFromString` converts it into the document that is sent as `content`, both for new
 * and for edited notes.
 */
import type { CreatedNote, EditedNote, Note } from '@/model/note';
import type { PagedResponse } from '@/model/page';
import { getDocumentFromString } from '@/model/richText';
import { v2tHttpClient } from '../clients';
import type { ByActor, RequestOptions } from '../createHttpClient';
import { path } from '../path';
import { cacheFor } from './cacheFor';

type NotesPage = { contactId: string; page?: number; size?: number } & Pick<RequestOptions, 'signal' | 'cache'>;

/**
 * Asks for ten notes unless told otherwise, while a missing `page` is simply not sent.
 */
const getNotes = async ({ page, size = 10, contactId, signal, cache }: NotesPage) =>
  v2tHttpClient.get<PagedResponse<Note>>(path`/contacts/${contactId}/notes`, {
    params: { page, size },
    signal,
    cache: cacheFor(5000, cache),
  });

const addNote = (contactId: string, text: string, conversationId: string, by?: ByActor) =>
  v2tHttpClient.post<CreatedNote>('/notes', { conversationId, contactId, content: getDocumentFromString(text) }, by);

const editNote = async (id: string, text: string) =>
  v2tHttpClient.put<EditedNote>(path`/notes/${id}`, { content: getDocumentFromString(text) });

/**
 * Not `async`, unlike `editNote`, because the id goes into the body and no address is built from
 * it.
 */
const deleteNote = (id: string) => v2tHttpClient.put('/notes/deleted', { ids: [id] });

export const notes = {
  getNotes,
  addNote,
  editNote,
  deleteNote,
};
