import type { RootState } from '@/core/store/store';
import type { LocalAttachment } from '@/model/files';
import { type Content, type Sending, toContent } from './composer';
import { composers } from './composers';

const NOTHING: Content = { text: '', files: [], subject: '', replyTo: '' };
const NONE: readonly Sending[] = [];
const NO_FILES: LocalAttachment[] = [];

export const getComposer = (state: RootState, id = '') => composers.selectSlice(state).entities[id];
export const getComposers = (state: RootState) => Object.values(composers.selectSlice(state).entities);

/** The messages of all composers that are being sent or have failed. */
export const getAllSending = (state: RootState) => getComposers(state).flatMap(({ sending = [] }) => sending);

/** The contents of a composer. A new object each time: in `useAppSelector` return single fields of it. */
export const getContent = (state: RootState, id: string): Content => {
  const composer = getComposer(state, id);
  return composer ? toContent(composer) : NOTHING;
};

/** The typed text of a composer. `id` is that of a conversation, team chat or thread. */
export const selectDraftMessage = (state: RootState, id?: string) => getComposer(state, id)?.value ?? '';

export const getSending = (state: RootState, id?: string): readonly Sending[] =>
  getComposer(state, id)?.sending ?? NONE;

/** "NOTE" while a note to colleagues is being written, "CONTENT" for a message to the customer. */
export const getMode = (state: RootState, id: string) => getComposer(state, id)?.mode ?? 'CONTENT';

/** The id of the composer that a message was sent from. It changes when a new conversation gets its real id. */
export const findPlace = (state: RootState, sendingId: string) =>
  getComposers(state).find(({ sending }) => sending?.some(({ id }) => id === sendingId))?.id;

/** The text of an entry before it was edited. `undefined` if the composer edits no entry. */
export const getOriginal = (state: RootState, id: string) => getComposer(state, id)?.original;

/** The files picked for the next message. */
export const getFiles = (state: RootState, id: string) => getComposer(state, id)?.files ?? NO_FILES;
