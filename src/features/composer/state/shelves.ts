import type { Draft } from '@reduxjs/toolkit';
import type { Composer } from './composer';
import { endEdit, isEmpty, markAsUnsure } from './composerChanges';

/** The composers of one user. */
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

type State = Draft<ComposersState>;

/** Names a message that was being sent. Its composer may have another id by then, or another user may be signed in. */
export type End = { sendingId: string; owner?: string };

export function find(state: State, { sendingId, owner = state.owner }: End) {
  const shelf = owner === state.owner ? state.entities : state.others?.[owner ?? ''];
  for (const composer of Object.values(shelf ?? {})) {
    const sending = composer.sending?.find(({ id }) => id === sendingId);
    if (sending) return { composer, sending };
  }
  return undefined;
}

export function getOrCreate(state: State, id: string): Composer {
  if (!state.entities[id]) state.ids.push(id);
  state.entities[id] ??= { id, value: '' };
  return state.entities[id];
}

export function removeIfEmpty(state: State, id: string) {
  if (!isEmpty(state.entities[id])) return;
  delete state.entities[id];
  state.ids = state.ids.filter((one) => one !== id);
}

/** Puts all composers aside until their user signs in again. */
export function storeForOwner(state: State) {
  if (!state.owner) {
    // During a sign-out, screens that are still open can write a last time: the next user must not get that. But texts
    // from before the very first sign-in belong to the user who signs in then.
    const hasOwners = Object.keys(state.others ?? {}).length > 0;
    if (hasOwners) Object.assign(state, { ids: [], entities: {} });
    return;
  }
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

export function changeOwner(state: State, person: string) {
  if (state.owner === person) return;
  storeForOwner(state);
  const { [person]: own = {}, ...others } = state.others ?? {};
  state.entities = { ...state.entities, ...own };
  Object.assign(state, { ids: Object.keys(state.entities), owner: person, others });
}
