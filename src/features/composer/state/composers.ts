import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from '@/core/store/lifecycle';
import { restored } from '@/core/store/restored';
import { root } from '@/core/store/store';
import type { LocalAttachment } from '@/model/files';
import { mergeDraft, withoutSent } from '../logic/mergeDraft';
import { mergeFiles } from '../logic/mergeFiles';
import { insertReturned, withoutReturned } from '../logic/returnedTexts';
import { type Beginning, type Composer, type Content, isOnItsWay, type Sending, toContent } from './composer';

type Shelf = Record<string, Composer>;

/** Stored on devices in this form since the first version, which had only texts. Changes must stay compatible. */
export type ComposersState = {
  ids: string[];
  entities: Shelf;
  /** The user who has written them; `undefined` until somebody signs in. */
  owner?: string;
  /** The composers of other users of this device, kept until they sign in again. */
  others?: Record<string, Shelf>;
};
const initialState: ComposersState = { ids: [], entities: {} };

type State = Draft<ComposersState>;
/** Names a message that was being sent. Its composer may have another id by then, or another user may be signed in. */
type End = { sendingId: string; owner?: string };
/** `text` is missing for a template, which does not use the text of the composer. */
export type SentMessage = End & { entryIds?: string[]; place: string; text?: string; fileIds: string[] };

function find(state: State, { sendingId, owner = state.owner }: End) {
  const shelf = owner === state.owner ? state.entities : state.others?.[owner ?? ''];
  for (const composer of Object.values(shelf ?? {})) {
    const sending = composer.sending?.find(({ id }) => id === sendingId);
    if (sending) return { composer, sending };
  }
  return undefined;
}

function getOrCreate(state: State, id: string): Composer {
  if (!state.entities[id]) state.ids.push(id);
  state.entities[id] ??= { id, value: '' };
  return state.entities[id];
}

/** Whether a composer has nothing that must be kept. */
export function isEmpty(composer: Partial<Composer> = {}) {
  const { value, files, subject, replyTo, mode, sending, stored, beginning, camera, original } = composer;
  if (value || files?.length || subject || replyTo || mode || stored || beginning || camera) return false;
  // A refused message cannot arrive any more. What the user has left of it is in the fields above.
  if (sending?.some(({ status }) => status !== 'refused')) return false;
  // An entry is still being edited after all its text was deleted.
  return original === undefined;
}

function removeIfEmpty(state: State, id: string) {
  if (!isEmpty(state.entities[id])) return;
  delete state.entities[id];
  state.ids = state.ids.filter((one) => one !== id);
}

function setContent(composer: Composer, { text, files, subject, replyTo }: Partial<Content>) {
  if (text !== undefined) composer.value = text;
  if (files) composer.files = files;
  if (subject !== undefined) composer.subject = subject;
  if (replyTo !== undefined) composer.replyTo = replyTo;
}

/**
 * Removes a message that was sent. `rest` is the text without it, `undefined` if the user has changed it since: then all
 * stays. If no other text is left, its subject and the message it answers go too.
 */
function removeSent(composer: Composer, rest: string | undefined, fileIds: string[]) {
  if (rest === undefined) return;
  const sent = [...fileIds];
  const files = composer.files?.filter(({ id, fileId = id }) => {
    // The same photo can be in another message too, which may not have arrived: each id removes only one file.
    const index = sent.findIndex((one) => one === id || one === fileId);
    if (index >= 0) sent.splice(index, 1);
    return index < 0;
  });
  setContent(composer, { text: rest, files, ...(!rest && { subject: '', replyTo: '' }) });
}

/** The contents after merging the platform's draft into them. `known` is the draft as this device last knew it. */
function withDraft(content: Content, known?: Composer['stored'], draft?: PlatformDraft): Partial<Content> {
  const text = mergeDraft(content.text, known?.text ?? '', draft?.text ?? '');
  const files = mergeFiles(content.files, known?.fileIds ?? [], draft?.files ?? []);
  // Subject and answered message come and go with text and files: those of a message that was just sent must not return
  // with the answer to its last save.
  const wasFilled = !!content.text || content.files.length > 0;
  const isFilled = !!text || files.length > 0;
  if (isFilled === wasFilled) return { text, files };
  if (!isFilled) return { text, files, subject: '', replyTo: '' };
  const subject = content.subject || draft?.subject || '';
  return { text, files, subject, replyTo: content.replyTo || draft?.replyTo || '' };
}

/** Puts the files of a failed message behind those of earlier ones. */
function insertReturnedFiles({ files = [], sending = [] }: Composer, one: Sending) {
  const earlier = sending.slice(0, sending.indexOf(one)).filter((other) => !isOnItsWay(other));
  const ids = earlier.flatMap((other) => other.files.map(({ id }) => id));
  const start = 1 + files.findLastIndex(({ id }) => ids.includes(id));
  return [...files.slice(0, start), ...one.files, ...files.slice(start)];
}

/** For a restart or a sign-out while messages are being sent: nobody knows whether they have arrived. */
const markAsUnsure = (composer: Composer) => {
  for (const one of composer.sending ?? []) if (one.status === 'underWay') one.status = 'unsure';
};

/** Ends the editing of an entry. Without a difference to the original there is nothing to keep. */
function endEdit(composer: Composer) {
  if (composer.value === composer.original) composer.value = '';
  delete composer.original;
}

function storeForOwner(state: State) {
  if (!state.owner) return;
  for (const composer of Object.values(state.entities)) endEdit(composer);
  const left = Object.values(state.entities).flatMap(({ id, value, sending = [], stored, beginning, subject }) => {
    // Files are not kept after a sign-out.
    const texts = sending.map((one) => ({ ...one, files: [] }));
    const rest = { sending: texts, stored: stored && { ...stored, fileIds: [] }, beginning, subject };
    return isEmpty({ value, sending: texts }) ? [] : [{ id, value, ...rest }];
  });
  for (const composer of left) markAsUnsure(composer);
  state.others = { ...state.others, [state.owner]: Object.fromEntries(left.map((one) => [one.id, one])) };
  Object.assign(state, { ids: [], entities: {}, owner: undefined });
}

/**
 * Everything that is being written, stored on the device. All changes of typed texts go through these actions, so that
 * a text is always in exactly one place: in a composer, being sent, or on the platform.
 */
export const composers = createSlice({
  name: 'drafted_messages',
  reducerPath: 'chatsDraft',
  initialState,
  reducers: {
    /** Replaces the given parts of the contents and keeps the others. */
    write: (state, { payload }: PayloadAction<{ id: string; mode?: 'CONTENT' | 'NOTE' } & Partial<Content>>) => {
      const composer = getOrCreate(state, payload.id);
      setContent(composer, payload);
      if (payload.mode) composer.mode = payload.mode === 'NOTE' ? 'NOTE' : undefined;
      removeIfEmpty(state, payload.id);
    },

    /** The camera opens for the composer, or has closed again if `since` is missing. */
    cameraUsed: (state, { payload: { id, since } }: PayloadAction<{ id: string; since?: number }>) => {
      const composer = getOrCreate(state, id);
      if (since) composer.camera = since;
      else delete composer.camera;
      removeIfEmpty(state, id);
    },

    /** Prepares a composer for a new conversation, which its first message will create. */
    conversationBegun: (state, { payload }: PayloadAction<{ id: string; beginning: Beginning }>) => {
      getOrCreate(state, payload.id).beginning = payload.beginning;
    },

    /** Begins to edit an entry. An unsaved text from the last time is kept. */
    editBegun: (state, { payload: { id, text } }: PayloadAction<{ id: string; text: string }>) => {
      const composer = getOrCreate(state, id);
      endEdit(composer);
      Object.assign(composer, { value: composer.value || text, original: text });
    },

    /** Moves the contents from the composer to its messages being sent. */
    sendingBegun: (state, { payload }: PayloadAction<Omit<Sending, 'status'> & { place: string }>) => {
      const { place, ...sending } = payload;
      const composer = getOrCreate(state, place);
      // The text of a failed message is sent again with this one. But a template leaves the composer's text alone. So keep
      // the failed messages whose text is there: if one did arrive, its text must still be removed.
      const others = (composer.sending ?? []).filter((one) => !!sending.template || isOnItsWay(one));
      composer.sending = [...others, { ...sending, status: 'underWay' }];
      if (!sending.template) setContent(composer, { text: '', files: [], subject: '', replyTo: '' });
    },

    /** The request got no answer or an unclear one: the app has to find out whether the message has arrived. */
    sendingUnsure: (state, { payload }: PayloadAction<End>) => {
      const found = find(state, payload);
      if (found) found.sending.status = 'unsure';
    },

    /**
     * The platform has the message. If its text had already returned to the composer it is removed there, unless the
     * user has changed it.
     */
    sendingSucceeded: (state, { payload }: PayloadAction<End & { entryIds?: string[] }>) => {
      const found = find(state, payload);
      if (!found) return;
      const { composer, sending } = found;
      if (sending.status === 'returned') {
        const rest = withoutReturned(composer.value, composer.sending ?? [], sending);
        const fileIds = sending.files.map(({ id, fileId = id }) => fileId);
        removeSent(composer, rest, fileIds);
      }
      composer.sending = composer.sending?.filter((one) => one !== sending);
      if (composer.stored) composer.stored.mayBeGone = true;
      for (const other of composer.sending ?? [])
        other.claimed = [...(other.claimed ?? []), ...(payload.entryIds ?? [])];
      if (state.entities[composer.id] === composer) removeIfEmpty(state, composer.id);
    },

    /**
     * Another browser tab or device has sent a text that can still be in this one. Removes its lines here, except for
     * those that were changed.
     */
    sentInOtherTab: (state, { payload }: PayloadAction<SentMessage>) => {
      const { place, owner, text, fileIds } = payload;
      const composer = state.entities[place];
      if (!composer || owner !== state.owner || text === undefined) return;
      // A subject typed before the text belongs to the next message.
      if (!composer.value && !composer.files?.length) return;
      removeSent(composer, withoutSent(composer.value, text), fileIds);
      removeIfEmpty(state, place);
    },

    /**
     * Puts a message that was not sent back into the composer, before what was typed since. Several keep their order.
     */
    sendingFailed: (state, { payload }: PayloadAction<End & { isRefused: boolean }>) => {
      const found = find(state, payload);
      if (!found || found.sending.status === 'returned' || found.sending.status === 'refused') return;
      const { composer, sending } = found;
      if (sending.template) {
        composer.sending = composer.sending?.filter((one) => one !== sending);
        return;
      }
      setContent(composer, {
        text: insertReturned(toContent(composer).text, composer.sending ?? [], sending),
        files: insertReturnedFiles(composer, sending),
        subject: composer.subject || sending.subject,
        replyTo: composer.replyTo || sending.replyTo,
      });
      sending.status = payload.isRefused ? 'refused' : 'returned';
    },

    /**
     * The platform's draft has loaded: merges it into the contents. A text that was sent or deleted on another device
     * is removed here too, unless it was changed here. `isDiscarded`: the user has just deleted the draft.
     */
    draftLoaded: (
      state,
      { payload }: PayloadAction<{ id: string; slot: string; draft?: PlatformDraft; isDiscarded?: boolean }>,
    ) => {
      const { id, slot, draft, isDiscarded } = payload;
      const composer = getOrCreate(state, id);
      const { stored, sending = [] } = composer;
      // With a message the platform deletes the draft, even one that was typed while the message was being sent: that
      // text must stay here.
      const isGoneWithMessage = !draft && !isDiscarded && (stored?.mayBeGone || sending.some(isOnItsWay));
      const known = stored?.slot === slot && !isGoneWithMessage ? stored : undefined;
      if (draft || known) setContent(composer, withDraft(toContent(composer), known, draft));
      const fileIds = draft?.files?.flatMap(({ fileId }) => fileId ?? []);
      const savedAt = draft?.text === stored?.text ? stored?.savedAt : undefined;
      keepStored(composer, slot, draft && { ...draft, fileIds, savedAt });
      removeIfEmpty(state, id);
    },

    /** Files are uploaded: `id` is that of the picked file, `fileId` the platform's. */
    filesUploaded: (
      state,
      { payload }: PayloadAction<{ id: string; uploads: Pick<LocalAttachment, 'id' | 'fileId'>[] }>,
    ) => {
      const { files = [], sending = [] } = state.entities[payload.id] ?? {};
      const left = [...payload.uploads];
      for (const file of [...sending.filter(isOnItsWay).flatMap((one) => one.files), ...files]) {
        // The same file can be picked twice. Each has an upload of its own: no message may name one file twice.
        const index = file.fileId ? -1 : left.findIndex(({ id }) => id === file.id);
        if (index >= 0) file.fileId = left.splice(index, 1)[0]?.fileId;
      }
    },

    /** The platform has saved the contents as a draft. */
    draftSaved: (
      state,
      { payload: { id, slot, draft } }: PayloadAction<{ id: string; slot: string; draft?: SavedDraft }>,
    ) => {
      keepStored(getOrCreate(state, id), slot, draft);
      removeIfEmpty(state, id);
    },

    /**
     * Moves everything to the composer with another id: when a first message has created its conversation, or when an
     * entry being edited was deleted, so that its text can become a new one.
     */
    composerMoved: (state, { payload: { from, to } }: PayloadAction<{ from: string; to: string }>) => {
      const source = state.entities[from];
      // They are the same if an earlier first message has already created the conversation.
      if (!source || from === to) return;
      endEdit(source);
      const target = getOrCreate(state, to);
      const [written, typed] = [toContent(source), toContent(target)];
      setContent(target, {
        text: [written.text, typed.text].filter(Boolean).join('\n'),
        files: [...written.files, ...typed.files],
        subject: typed.subject || written.subject,
        replyTo: typed.replyTo || written.replyTo,
      });
      target.mode ??= source.mode;
      target.sending = [...(source.sending ?? []), ...(target.sending ?? [])];
      delete state.entities[from];
      state.ids = state.ids.filter((id) => id !== from);
      removeIfEmpty(state, to);
    },

    /**
     * The composer's screen has closed. The mode and the message being answered are not kept. Without a text and files,
     * neither are the subject and a new conversation.
     */
    composerClosed: (state, { payload: id }: PayloadAction<string>) => {
      const composer = state.entities[id];
      if (!composer) return;
      delete composer.mode;
      delete composer.replyTo;
      endEdit(composer);
      const { value, files, sending } = composer;
      if (isEmpty({ value, files, sending })) {
        delete composer.subject;
        delete composer.beginning;
      }
      removeIfEmpty(state, id);
    },

    contentDiscarded: (state, { payload: id }: PayloadAction<string>) => {
      const composer = state.entities[id];
      if (!composer) return;
      setContent(composer, { text: '', files: [], subject: '', replyTo: '' });
      delete composer.original;
      removeIfEmpty(state, id);
    },

    /** A user has signed in. Texts typed before the first sign-in belong to that user. */
    ownerChanged: (state, { payload: person }: PayloadAction<string>) => {
      if (state.owner === person) return;
      storeForOwner(state);
      const { [person]: own = {}, ...others } = state.others ?? {};
      state.entities = { ...state.entities, ...own };
      Object.assign(state, { ids: Object.keys(state.entities), owner: person, others });
    },
  },
  extraReducers: (builder) => {
    builder.addCase(logout.pending, storeForOwner).addCase(restored, (state) => {
      for (const composer of Object.values(state.entities)) {
        // Older versions of the app have stored objects instead of texts on some devices.
        if (typeof composer.value !== 'string') composer.value = '';
        markAsUnsure(composer);
        // As when the composer's screen closes, the message being answered is not kept.
        delete composer.replyTo;
        if (!composer.camera) continue;
        delete composer.camera;
        removeIfEmpty(state, composer.id);
      }
    });
  },
});

type PlatformDraft = {
  id: string;
  text: string;
  /** Missing for notes. */
  files?: LocalAttachment[];
  subject?: string | null;
  replyTo?: string | null;
  after?: string;
};

type SavedDraft = Omit<NonNullable<Composer['stored']>, 'slot' | 'draftId' | 'fileIds'> & {
  id: string;
  fileIds?: string[];
};

function keepStored(composer: Composer, slot: string, draft?: SavedDraft) {
  if (!draft) delete composer.stored;
  else {
    const { id: draftId, text, fileIds = [], after, savedAt, mayBeGone } = draft;
    composer.stored = { slot, draftId, text, fileIds, after, savedAt };
    if (mayBeGone) composer.stored.mayBeGone = true;
  }
}

export const {
  write,
  cameraUsed,
  conversationBegun,
  editBegun,
  sendingBegun,
  sendingUnsure,
  sendingSucceeded,
  sentInOtherTab,
  sendingFailed,
  draftLoaded,
  draftSaved,
  filesUploaded,
  composerMoved,
  composerClosed,
  contentDiscarded,
  ownerChanged,
} = composers.actions;

composers.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    chatsDraft: ComposersState;
  }
}

/** Replaces the typed text. */
export const setDraft = ({ id, value }: { id: string; value: string }) => write({ id, text: value });
