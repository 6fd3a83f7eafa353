import type { CreatedNote, EditedNote, Note } from '@/model/note';
import type { PagedResponse } from '@/model/page';
import { getDocumentFromString } from '@/model/richText';
import { v2tHttpClient } from '../clients';
import type { ByActor, RequestOptions } from '../createHttpClient';
import { path } from '../path';

type NotesPage = { contactId: string; page?: number; size?: number } & Pick<RequestOptions, 'signal' | 'cache'>;

const getNotes = async ({ page, size = 10, contactId, signal, cache = { ttl: 5000 } }: NotesPage) =>
  v2tHttpClient.get<PagedResponse<Note>>(path`/contacts/${contactId}/notes`, {
    params: { page, size },
    signal,
    cache,
  });

const addNote = (contactId: string, text: string, conversationId: string, by?: ByActor) =>
  v2tHttpClient.post<CreatedNote>('/notes', { conversationId, contactId, content: getDocumentFromString(text) }, by);

const editNote = async (id: string, text: string) =>
  v2tHttpClient.put<EditedNote>(path`/notes/${id}`, { content: getDocumentFromString(text) });

const deleteNote = (id: string) => v2tHttpClient.put('/notes/deleted', { ids: [id] });

export const notes = {
  getNotes,
  addNote,
  editNote,
  deleteNote,
};
