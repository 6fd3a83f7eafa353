import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from '@/core/store/lifecycle';
import { restored } from '@/core/store/restored';
import { root } from '@/core/store/store';
import type { LocalAttachment } from '@/model/files';
import { withoutSent } from '../logic/mergeDraft';
import { insertReturned, withoutReturned } from '../logic/returnedTexts';
import { type Beginning, type Content, isOnItsWay, type Sending, toContent } from './composer';
import {
  endEdit,
  insertReturnedFiles,
  isEmpty,
  keepStored,
  markAsUnsure,
  type PlatformDraft,
  removeSent,
  type SavedDraft,
  setContent,
  withDraft,
} from './composerChanges';
import { type ComposersState, changeOwner, type End, find, getOrCreate, removeIfEmpty, storeForOwner } from './shelves';

const initialState: ComposersState = { ids: [], entities: {} };

/** `text` is missing for a template, which does not use the text of the composer. */
export type SentMessage = End & { entryIds?: string[]; place: string; text?: string; fileIds: string[] };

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
    sendingBegun: (state, { payload }: PayloadAction<Omit<Sending, 'status' | 'sentFiles'> & { place: string }>) => {
      const { place, ...sending } = payload;
      const composer = getOrCreate(state, place);
      // The text of a failed message is sent again with this one. But a template leaves the composer's text alone. So keep
      // the failed messages whose text is there: if one did arrive, its text must still be removed.
      const others = (composer.sending ?? []).filter((one) => !!sending.template || isOnItsWay(one));
      const sentFiles = sending.files.map(({ name, variant }) => ({ name, variant }));
      composer.sending = [...others, { ...sending, sentFiles, status: 'underWay' }];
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
     * Moves the contents and the messages being sent to the composer with another id: when a first message has created its
     * conversation, or when an entry being edited was deleted, so that its text can become a new one.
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
      target.camera ??= source.camera;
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
    ownerChanged: (state, { payload: person }: PayloadAction<string>) => changeOwner(state, person),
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
