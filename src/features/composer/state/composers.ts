import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from '@/core/store/lifecycle';
import { restored } from '@/core/store/restored';
import { type RootState, root } from '@/core/store/store';
import type { Conversation } from '@/model/conversation';
import type { LocalAttachment } from '@/model/files';
import type { TimelineMessage } from '@/model/timeline';
import { mergeDraft } from '../logic/mergeDraft';
import { mergeFiles } from '../logic/mergeFiles';
import { insertReturned, withoutReturned } from '../logic/returnedTexts';

/** What somebody has put into a composer. */
export type Content = { text: string; files: LocalAttachment[]; subject: string; replyTo: string };

/** Whom a message goes to, for whoever has to look later whether it has arrived. */
export type Target =
  | { type: 'MESSAGE' | 'NOTE'; conversationId: string }
  /** Begins a conversation on a channel of that type. */
  | { type: 'FIRST'; contactId: string; conversationType?: Conversation['type'] }
  | { type: 'CHAT'; chatId: string }
  | { type: 'THREAD'; chatId: string; threadId: string };

export type Sending = Content & {
  id: string;
  target: Target;
  workspaceId: string;
  /** When Send was pressed, by this device's clock. */
  at: number;
  /** The platform's time of the newest thing known of the place at that moment. What is not newer was there before. */
  after: string;
  /**
   * "unsure": nobody knows whether it has arrived. "returned": it is back in the composer, though it may still arrive;
   * "refused": it can't any more.
   */
  status: 'underWay' | 'unsure' | 'returned' | 'refused';
  /** Ids of entries that other messages of the same place have become since. */
  claimed?: string[];
  /** A template, as the timeline shows it. Nothing of it comes from the composer, or goes back there. */
  template?: TimelineMessage;
};

/** With whom, and on which channel, a conversation begins that exists only on this phone. */
export type Beginning = Pick<Conversation, 'inboxId' | 'contact' | 'messageChannelConfiguration'> &
  Partial<Pick<Conversation, 'type' | 'contactHandleId'>>;

/**
 * All that somebody is writing in one place. Its `id` is that of the conversation, team chat or thread; the notes of a
 * conversation and each message that is being edited are places of their own.
 */
export type Composer = {
  id: string;
  value: string;
  files?: LocalAttachment[];
  subject?: string;
  replyTo?: string;
  /** Absent while it is for the customer. */
  mode?: 'NOTE';
  /** In the order in which they were pressed. */
  sending?: Sending[];
  /** What the platform held as a draft when this device last heard of it. `slot`: the place of the draft there. */
  stored?: { slot: string; draftId: string; text: string; fileIds: string[] };
  /** Of a place where a new conversation begins. */
  beginning?: Beginning;
  /** Of an entry that is being changed: its text as it was when that began. */
  original?: string;
};
type Shelf = Record<string, Composer>;

/** As on the device since the first version, which knew texts only. */
export type ComposersState = {
  ids: string[];
  entities: Shelf;
  /** Whose they are. Absent until the first person is known. */
  owner?: string;
  /** What others have left on this device, until they are back. */
  others?: Record<string, Shelf>;
};
const initialState: ComposersState = { ids: [], entities: {} };

export const getNotePlace = (conversationId: string) => `note:${conversationId}`;
export const getEditPlace = (entryId: string) => `edit:${entryId}`;
/** The same for whoever writes to the same customer on the same channel again. */
export const getNewPlace = ({ messageChannelConfiguration, contactHandleId, contact }: Beginning) =>
  `new:${messageChannelConfiguration.id}:${contactHandleId || contact.id}`;
export const isNewPlace = (id: string) => id.startsWith('new:');

type State = Draft<ComposersState>;
/** How a message has ended. By then its place can have another id, and somebody else can be signed in. */
type End = { sendingId: string; owner?: string };

function find(state: State, { sendingId, owner = state.owner }: End) {
  const shelf = owner === state.owner ? state.entities : state.others?.[owner ?? ''];
  for (const composer of Object.values(shelf ?? {})) {
    const sending = composer.sending?.find(({ id }) => id === sendingId);
    if (sending) return { composer, sending };
  }
  return undefined;
}

function provide(state: State, id: string): Composer {
  if (!state.entities[id]) state.ids.push(id);
  state.entities[id] ??= { id, value: '' };
  return state.entities[id];
}

/** A composer that holds nothing is none. */
function tidy(state: State, id: string) {
  const { value, files, subject, replyTo, mode, sending, stored, beginning, original } = state.entities[id] ?? {};
  if (value || files?.length || subject || replyTo || mode || sending?.length || stored || beginning) return;
  // Whoever has deleted every word of an entry goes on changing it.
  if (original !== undefined) return;
  delete state.entities[id];
  state.ids = state.ids.filter((one) => one !== id);
}

const toContent = ({ value, files = [], subject = '', replyTo = '' }: Composer): Content => ({
  // Older versions have left records in place of texts on some devices.
  text: typeof value === 'string' ? value : '',
  files,
  subject,
  replyTo,
});

function fill(composer: Composer, { text, files, subject, replyTo }: Partial<Content>) {
  if (text !== undefined) composer.value = text;
  if (files) composer.files = files;
  if (subject !== undefined) composer.subject = subject;
  if (replyTo !== undefined) composer.replyTo = replyTo;
}

/** The app has ended, or its person has left, in the middle of it. */
const interrupt = (composer: Composer) => {
  for (const one of composer.sending ?? []) if (one.status === 'underWay') one.status = 'unsure';
};

/** An entry is no longer being changed. What makes no difference to it was not written by anybody. */
function endChange(composer: Composer) {
  if (composer.value === composer.original) composer.value = '';
  delete composer.original;
}

function putAside(state: State) {
  if (!state.owner) return;
  for (const composer of Object.values(state.entities)) endChange(composer);
  const left = Object.values(state.entities).flatMap(({ id, value, sending = [], stored, beginning, subject }) => {
    // Files are gone with the person who has picked them.
    const texts = sending.map((one) => ({ ...one, files: [] }));
    const rest = { sending: texts, stored: stored && { ...stored, fileIds: [] }, beginning, subject };
    return value || texts.length ? [{ id, value, ...rest }] : [];
  });
  for (const composer of left) interrupt(composer);
  state.others = { ...state.others, [state.owner]: Object.fromEntries(left.map((one) => [one.id, one])) };
  Object.assign(state, { ids: [], entities: {}, owner: undefined });
}

/**
 * What people are writing, kept on the device. Whoever writes, sends, gives back, merges a draft or forgets goes through
 * here: a word typed is in exactly one composer, on its way, or on the platform.
 */
export const composers = createSlice({
  name: 'drafted_messages',
  reducerPath: 'chatsDraft',
  initialState,
  reducers: {
    /** Each given part replaces what the composer held. */
    write: (state, { payload }: PayloadAction<{ id: string; mode?: 'CONTENT' | 'NOTE' } & Partial<Content>>) => {
      const composer = provide(state, payload.id);
      fill(composer, payload);
      if (payload.mode) composer.mode = payload.mode === 'NOTE' ? 'NOTE' : undefined;
      tidy(state, payload.id);
    },

    /** A new conversation begins there with the first message. */
    begun: (state, { payload }: PayloadAction<{ id: string; beginning: Beginning }>) => {
      provide(state, payload.id).beginning = payload.beginning;
    },

    /** An entry is being changed there. What somebody has made of it before, and not saved, goes on. */
    changeBegun: (state, { payload: { id, text } }: PayloadAction<{ id: string; text: string }>) => {
      const composer = provide(state, id);
      endChange(composer);
      Object.assign(composer, { value: composer.value || text, original: text });
    },

    /** Empties the composer: what it held is on its way. */
    taken: (state, { payload }: PayloadAction<Omit<Sending, 'status'> & { place: string }>) => {
      const { place, ...sending } = payload;
      const composer = provide(state, place);
      const others = (composer.sending ?? []).filter(({ status }) => status === 'underWay' || status === 'unsure');
      composer.sending = [...others, { ...sending, status: 'underWay' }];
      if (!sending.template) fill(composer, { text: '', files: [], subject: '', replyTo: '' });
    },

    /** No answer, or one that tells nothing: somebody has to look whether it has arrived. */
    leftUnsure: (state, { payload }: PayloadAction<End>) => {
      const found = find(state, payload);
      if (found) found.sending.status = 'unsure';
    },

    /**
     * The platform has it, as the entry with that id. A copy that is back in the composer leaves it, unless it was changed
     * there.
     */
    sent: (state, { payload }: PayloadAction<End & { entryIds?: string[] }>) => {
      const found = find(state, payload);
      if (!found) return;
      const { composer, sending } = found;
      if (sending.status === 'returned') {
        const rest = withoutReturned(composer.value, composer.sending ?? [], sending);
        if (rest !== undefined) {
          const ids = sending.files.map((file) => file.id);
          fill(composer, { text: rest, files: composer.files?.filter((file) => !ids.includes(file.id)) });
        }
      }
      composer.sending = composer.sending?.filter((one) => one !== sending);
      for (const other of composer.sending ?? [])
        other.claimed = [...(other.claimed ?? []), ...(payload.entryIds ?? [])];
      if (state.entities[composer.id] === composer) tidy(state, composer.id);
    },

    /** Puts it back before all that was typed or picked since. Several stand in the order in which they were written. */
    givenBack: (state, { payload }: PayloadAction<End & { isRefused: boolean }>) => {
      const found = find(state, payload);
      if (!found || found.sending.status === 'returned' || found.sending.status === 'refused') return;
      const { composer, sending } = found;
      if (sending.template) {
        composer.sending = composer.sending?.filter((one) => one !== sending);
        return;
      }
      fill(composer, {
        text: insertReturned(toContent(composer).text, composer.sending ?? [], sending),
        files: [...sending.files, ...(composer.files ?? [])],
        subject: composer.subject || sending.subject,
        replyTo: composer.replyTo || sending.replyTo,
      });
      sending.status = payload.isRefused ? 'refused' : 'returned';
    },

    /**
     * The platform has told what it holds as a draft, perhaps written on another device. What is gone there and unchanged
     * here is gone here.
     */
    platformTold: (state, { payload }: PayloadAction<{ id: string; slot: string; draft?: PlatformDraft }>) => {
      const { id, slot, draft } = payload;
      const composer = provide(state, id);
      const known = composer.stored?.slot === slot ? composer.stored : undefined;
      const { text, files, subject, replyTo } = toContent(composer);
      if (draft || known) {
        const isUntouched = !text && files.length === 0;
        fill(composer, {
          text: mergeDraft(text, known?.text ?? '', draft?.text ?? ''),
          ...((!draft || draft.files) && { files: mergeFiles(files, known?.fileIds ?? [], draft?.files ?? []) }),
          subject: subject || (isUntouched && draft?.subject) || '',
          replyTo: replyTo || (isUntouched && draft?.replyTo) || '',
        });
      }
      const fileIds = draft?.files?.flatMap(({ fileId }) => fileId ?? []);
      keepStored(composer, slot, draft && { ...draft, fileIds });
      tidy(state, id);
    },

    /** Picked files are uploaded: `fileIds` tells under which id the platform has each of them. */
    filesStored: (state, { payload }: PayloadAction<{ id: string; fileIds: Record<string, string | undefined> }>) => {
      const { files = [], sending = [] } = state.entities[payload.id] ?? {};
      for (const file of [...files, ...sending.flatMap((one) => one.files)]) file.fileId ??= payload.fileIds[file.id];
    },

    /** The platform has taken over what was typed here. */
    platformTook: (
      state,
      { payload: { id, slot, draft } }: PayloadAction<{ id: string; slot: string; draft?: SavedDraft }>,
    ) => {
      keepStored(provide(state, id), slot, draft);
      tidy(state, id);
    },

    /**
     * A place has another id from now on: a conversation has begun with its first message. Or it is gone: what somebody was
     * making of an entry that was deleted can still become a new one.
     */
    moved: (state, { payload: { from, to } }: PayloadAction<{ from: string; to: string }>) => {
      const source = state.entities[from];
      if (!source) return;
      endChange(source);
      const target = provide(state, to);
      const [written, typed] = [toContent(source), toContent(target)];
      fill(target, {
        text: [written.text, typed.text].filter(Boolean).join('\n'),
        files: [...written.files, ...typed.files],
        subject: typed.subject || written.subject,
        replyTo: typed.replyTo || written.replyTo,
      });
      target.mode ??= source.mode;
      target.sending = [...(source.sending ?? []), ...(target.sending ?? [])];
      delete state.entities[from];
      state.ids = state.ids.filter((id) => id !== from);
      tidy(state, to);
    },

    /**
     * Its screen is gone, and with it what only that one knew: the mode and the message that is answered. Where nothing was
     * written no conversation is about to begin either.
     */
    closed: (state, { payload: id }: PayloadAction<string>) => {
      const composer = state.entities[id];
      if (!composer) return;
      delete composer.mode;
      delete composer.replyTo;
      endChange(composer);
      if (!composer.value && !composer.files?.length && !composer.sending?.length) {
        delete composer.subject;
        delete composer.beginning;
      }
      tidy(state, id);
    },

    discarded: (state, { payload: id }: PayloadAction<string>) => {
      const composer = state.entities[id];
      if (!composer) return;
      fill(composer, { text: '', files: [], subject: '', replyTo: '' });
      delete composer.original;
      tidy(state, id);
    },

    /** Texts written before anybody was known belong to the first person. */
    personKnown: (state, { payload: person }: PayloadAction<string>) => {
      if (state.owner === person) return;
      putAside(state);
      const { [person]: own = {}, ...others } = state.others ?? {};
      state.entities = { ...state.entities, ...own };
      Object.assign(state, { ids: Object.keys(state.entities), owner: person, others });
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logout.pending, putAside).addCase(restored, (state) => {
      for (const composer of Object.values(state.entities)) {
        interrupt(composer);
        // It ends with its screen.
        delete composer.replyTo;
      }
    });
  },
});

export type PlatformDraft = {
  id: string;
  text: string;
  /** Of a message. */
  files?: LocalAttachment[];
  subject?: string | null;
  replyTo?: string | null;
};

type SavedDraft = { id: string; text: string; fileIds?: string[] };

function keepStored(composer: Composer, slot: string, draft?: SavedDraft) {
  if (draft) composer.stored = { slot, draftId: draft.id, text: draft.text, fileIds: draft.fileIds ?? [] };
  else delete composer.stored;
}

export const {
  write,
  begun,
  changeBegun,
  taken,
  leftUnsure,
  sent,
  givenBack,
  platformTold,
  platformTook,
  filesStored,
  moved,
  closed,
  discarded,
  personKnown,
} = composers.actions;

composers.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    chatsDraft: ComposersState;
  }
}

const NOTHING: Content = { text: '', files: [], subject: '', replyTo: '' };

/** What a composer holds. Read single parts in selectors: the record is made anew each time. */
export const getContent = (state: RootState, id: string): Content => {
  const composer = state.chatsDraft.entities[id];
  return composer ? toContent(composer) : NOTHING;
};

export const getSending = (state: RootState, id?: string): readonly Sending[] =>
  (id && state.chatsDraft.entities[id]?.sending) || NONE;
const NONE: readonly Sending[] = [];

/** For whom somebody is writing in a conversation: the customer or the colleagues. */
export const getMode = (state: RootState, id: string) => state.chatsDraft.entities[id]?.mode ?? 'CONTENT';

/** Where a message on its way, or back from it, stands by now: a place can get another id meanwhile. */
export const findPlace = ({ chatsDraft }: RootState, sendingId: string) =>
  Object.values(chatsDraft.entities).find(({ sending }) => sending?.some(({ id }) => id === sendingId))?.id;

/** Of an entry that is being changed: its text as it was when that began. */
export const getOriginal = (state: RootState, id: string) => state.chatsDraft.entities[id]?.original;

const NO_FILES: LocalAttachment[] = [];
/** The files picked for the next message. */
export const getFiles = (state: RootState, id: string) => state.chatsDraft.entities[id]?.files ?? NO_FILES;

export const setDraft = ({ id, value }: { id: string; value: string }) => write({ id, text: value });
export const deleteDraft = ({ id }: { id: string }) => write({ id, text: '' });
