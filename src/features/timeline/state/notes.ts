import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getSignedInUser } from '@/core/store/account/selectors';
import { askAgain } from '@/core/store/askAgain';
import { type RootState, root, store } from '@/core/store/store';
import { createTimelines, type Timelines } from '@/core/store/timelines';
import { getUnderWay } from '@/features/composer/logic/matchArrivals';
import { isWrittenBy } from '@/features/composer/logic/toArrival';
import { getNotePlace } from '@/features/composer/state/composer';
import { getSending } from '@/features/composer/state/selectors';
import { EMPTY_PAGE } from '@/model/page';
import { getDocumentFromString, getLightStringFromDocument, type ProsemirrorNode, toDocument } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { toTimelineNote } from '../logic/toTimelineNote';
import { addNote, deleteNote, editNote, getNotes, type NewNote, type NotesAnswer } from './noteActions';

/** A note in the list of a contact's notes. Its content is a document, in which mentions have the ids of the people. */
export type V2Note = Pick<TimelineNote, 'conversationId' | 'writtenBy' | 'reactions'> & {
  id: string;
  contactId?: string;
  content: ProsemirrorNode;
  createdAt: string;
};

type NotesState = Timelines<V2Note>;

const table = createTimelines<V2Note>({ getTime: ({ createdAt }) => Date.parse(createdAt) });

/** The platform may also send the content as a document, or leave out the time. */
type AnyNote = Omit<TimelineNote, 'content' | 'timestamp'> & { content: string | ProsemirrorNode; timestamp?: string };

export const timelineNoteToV2Note = ({ noteId, content, timestamp, ...note }: AnyNote): V2Note => ({
  id: noteId,
  conversationId: note.conversationId,
  contactId: note.contactId,
  writtenBy: note.writtenBy,
  reactions: note.reactions ?? [],
  createdAt: timestamp ?? new Date().toISOString(),
  content: toDocument(content),
});

/** Keeps the sent text: in the answer mentions are plain text without ids. */
const toConfirmed = (note: TimelineNote, sent: string): V2Note => timelineNoteToV2Note({ ...note, content: sent });

const initialState: NotesState = {};

/** The notes about contacts, by conversation id. */
export const notes = createSlice({
  name: 'notes',
  initialState,
  reducers: {
    /** `id` is that of the conversation. `isNew`: these are new notes; if one is already known it is not overwritten. */
    addNotes: (state, { payload }: PayloadAction<{ id: string; notes: V2Note[]; isNew?: boolean }>) => {
      if (!payload.id) return;
      const { items } = table.provide(state, payload.id);
      for (const note of payload.notes) (payload.isNew ? table.addNew : table.add)(items, note);
    },
    /** `notes` has the ids of the notes. */
    removeNotes: (state, { payload }: PayloadAction<{ id: string; notes: string[] }>) => {
      if (!payload.id) return;
      for (const id of payload.notes) table.remove(table.provide(state, payload.id).items, id);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(deleteNote.fulfilled, (state, { meta: { arg } }) => {
      table.remove(table.provide(state, arg.conversationId).items, arg.noteId);
    });
    table.addChange(builder, editNote, (state, { fallback }) => state[fallback.conversationId]?.items, {
      getIds: ({ fallback }) => [fallback.noteId],
      apply: (_, { content }) => ({ content: getDocumentFromString(content) }),
    });
    table.addPages(
      builder,
      getNotes,
      (state, { id }) => table.provide(state, id),
      ({ notes: items, page }: NotesAnswer) => ({ items, page }),
    );
    table.addCreation(
      builder,
      addNote,
      (state, { note }) => table.provide(state, note.conversationId).items,
      (note: TimelineNote, { note: sent }: NewNote) => [toConfirmed(note, sent.content)],
    );
  },
});

export const { addNotes, removeNotes } = notes.actions;

notes.injectInto(root);

askAgain(
  ({ notes }) => table.getTables(notes).flatMap(table.getUnsure),
  (changes) => {
    const edited = changes.map(({ argument }) => (argument as Parameters<typeof editNote>[0]).fallback);
    const contacts = new Map(edited.map(({ conversationId, contactId }) => [conversationId, contactId]));
    const pages = table.getPagesOf(store.getState().notes, changes);
    return pages.map((page) => getNotes({ ...page, contactId: contacts.get(page.id) ?? '' }));
  },
);

declare module '@/core/store/store' {
  interface FeatureSlices {
    notes: NotesState;
  }
}

const NO_NOTES: V2Note[] = [];

const getRecord = (state: RootState, conversationId?: string) =>
  conversationId ? state.notes[conversationId] : undefined;

export const getNotesHelpers = createSelector([getRecord], (record) => ({
  isLoading: record?.isLoading ?? false,
  isError: record?.isError ?? false,
  isLoaded: record?.isLoaded ?? false,
  page: record?.page ?? EMPTY_PAGE,
}));

/** The ids of all conversations that have a list of notes. */
export const getNoteLists = ({ notes }: RootState) => Object.keys(notes);

/** How far the notes are loaded. */
export const getNotesReach = (state: RootState, conversationId?: string) =>
  table.getReach(getRecord(state, conversationId));

/** All notes about the conversation's contact, newest first, including those being sent from this conversation. */
export const getChatNotes = createSelector(
  [
    getRecord,
    (state: RootState, conversationId?: string) => getSending(state, conversationId && getNotePlace(conversationId)),
    getSignedInUser,
  ],
  (record, sendings, user) => {
    const stored = record ? table.getUnbroken(record) : NO_NOTES;
    const getArrivals = () =>
      stored
        .filter(({ writtenBy }) => isWrittenBy(user, writtenBy))
        .map(({ id, content, createdAt: at }) => ({
          id,
          at,
          text: getLightStringFromDocument(content),
          fileNames: [],
        }));
    const news = getUnderWay(sendings, getArrivals).map(({ id, at, text: content, target }) => {
      const conversationId = 'conversationId' in target ? target.conversationId : '';
      const timestamp = new Date(at).toISOString();
      return timelineNoteToV2Note(toTimelineNote({ id, conversationId, content, timestamp, user }));
    });
    return news.length > 0 ? [...news.reverse(), ...stored] : stored;
  },
);

export const getChatNote = (state: RootState, conversationId?: string, noteId?: string): V2Note | undefined =>
  noteId ? getRecord(state, conversationId)?.items.entities[noteId] : undefined;
