import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
  type PayloadAction,
} from '@reduxjs/toolkit';
import { getSignedInUser } from '@/core/store/account/selectors';
import { type RootState, root } from '@/core/store/store';
import { getUnderWay } from '@/features/composer/logic/matchArrivals';
import { isWrittenBy } from '@/features/composer/logic/toArrival';
import { getNotePlace, getSending } from '@/features/composer/state/composers';
import { EMPTY_PAGE, type Page } from '@/model/page';
import { getDocumentFromString, getLightStringFromDocument, type ProsemirrorNode } from '@/model/richText';
import type { TimelineNote } from '@/model/timeline';
import { toTimelineNote } from '../logic/toTimelineNote';
import { addNote, deleteNote, editNote, getNotes } from './noteActions';

/** A note outside the timeline. Its content is a document, so mentions know whom they mean. */
export type V2Note = Pick<TimelineNote, 'conversationId' | 'writtenBy' | 'reactions'> & {
  id: string;
  contactId?: string;
  content: ProsemirrorNode;
  createdAt: string;
};

type ConversationNotes = {
  isLoading: boolean;
  isError: boolean;
  /** The request that began last: only its end ends the loading. */
  lastLoad?: string;
  notes: EntityState<V2Note, string>;
  page: Page;
};

type NotesState = Record<string, ConversationNotes | undefined>;

/** Newest first. */
const adapter = createEntityAdapter<V2Note>({
  sortComparer: (a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt),
});

type AnyNote = Omit<TimelineNote, 'content' | 'timestamp'> & {
  id?: string;
  content: string | ProsemirrorNode;
  timestamp?: string;
};

export const timelineNoteToV2Note = ({ id, noteId, content, timestamp, ...note }: AnyNote): V2Note => ({
  id: id ?? noteId,
  conversationId: note.conversationId,
  contactId: note.contactId,
  writtenBy: note.writtenBy,
  reactions: note.reactions ?? [],
  createdAt: timestamp ?? new Date().toISOString(),
  content: typeof content === 'string' ? getDocumentFromString(content) : content,
});

function provideNotes(state: NotesState, conversationId: string): ConversationNotes {
  state[conversationId] ??= {
    isLoading: false,
    isError: false,
    notes: adapter.getInitialState(),
    page: EMPTY_PAGE,
  };
  return state[conversationId];
}

function put(state: NotesState, conversationId: string, notes: V2Note[]) {
  const record = provideNotes(state, conversationId);
  record.notes = adapter.upsertMany(record.notes, notes);
}

function remove(state: NotesState, conversationId: string, ids: string[]) {
  const record = provideNotes(state, conversationId);
  record.notes = adapter.removeMany(record.notes, ids);
}

const initialState: NotesState = {};

/** What members noted down for each other, by conversation. */
export const notes = createSlice({
  name: 'notes',
  initialState,
  reducers: {
    /** `id`: the conversation. */
    addNotes: (state, { payload }: PayloadAction<{ id: string; notes: V2Note[] }>) => {
      if (payload.id) put(state, payload.id, payload.notes);
    },
    /** `notes`: their ids. */
    removeNotes: (state, { payload }: PayloadAction<{ id: string; notes: string[] }>) => {
      if (payload.id) remove(state, payload.id, payload.notes);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getNotes.pending, (state, { meta }) => {
        if (!meta.arg.id) return;
        Object.assign(provideNotes(state, meta.arg.id), { isLoading: true, isError: false, lastLoad: meta.requestId });
      })
      .addCase(getNotes.fulfilled, (state, { payload, meta }) => {
        const record = provideNotes(state, meta.arg.id);
        put(state, meta.arg.id, payload.notes);
        record.page = payload.page;
        if (record.lastLoad === meta.requestId) Object.assign(record, { isLoading: false, isError: false });
      })
      .addCase(getNotes.rejected, (state, { meta }) => {
        const record = meta.arg.id ? provideNotes(state, meta.arg.id) : undefined;
        if (record?.lastLoad === meta.requestId) Object.assign(record, { isLoading: false, isError: !meta.aborted });
      });

    builder
      .addCase(addNote.fulfilled, (state, { payload, meta: { arg } }) => {
        put(state, arg.note.conversationId, [toConfirmed(payload, arg.note.content)]);
      })
      .addCase(editNote.pending, (state, { meta: { arg } }) => {
        const { fallback, content } = arg;
        put(state, fallback.conversationId, [timelineNoteToV2Note({ ...fallback, content })]);
      })
      .addCase(editNote.fulfilled, (state, { payload, meta: { arg } }) => {
        put(state, arg.fallback.conversationId, [toConfirmed(payload, arg.content)]);
      })
      .addCase(editNote.rejected, (state, { meta: { arg } }) => {
        put(state, arg.fallback.conversationId, [timelineNoteToV2Note(arg.fallback)]);
      })
      .addCase(deleteNote.fulfilled, (state, { meta: { arg } }) => {
        remove(state, arg.conversationId, [arg.noteId]);
      });
  },
});

/** The answer names people as plain text only. What was sent still knows them. */
const toConfirmed = (note: TimelineNote, sent: string): V2Note => timelineNoteToV2Note({ ...note, content: sent });

export const { addNotes, removeNotes } = notes.actions;

notes.injectInto(root);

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
  page: record?.page ?? EMPTY_PAGE,
}));

/** Newest first, with those on their way. */
export const getChatNotes = createSelector(
  [
    (state: RootState, conversationId?: string) => getRecord(state, conversationId)?.notes,
    (state: RootState, conversationId?: string) => getSending(state, conversationId && getNotePlace(conversationId)),
    getSignedInUser,
  ],
  (table, sendings, user) => {
    const stored = table ? adapter.getSelectors().selectAll(table) : NO_NOTES;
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
  noteId ? getRecord(state, conversationId)?.notes.entities[noteId] : undefined;
