import { isAnyOf, type Middleware, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { logout, reset } from './lifecycle';

/** Slices that are kept after a sign-out and after a change of the workspace. */
const KEPT_ALWAYS: readonly string[] = [
  // Typed text must not be lost. It is shown again only to the user who typed it.
  'chatsDraft',
  // Waveforms of recordings. A recording never changes, so they stay valid.
  'waves',
];

/** Slices that are kept after a change of the workspace, but not after a sign-out. */
const KEPT_UNTIL_SIGN_OUT: readonly string[] = [
  // Holds what is unread in all of the user's workspaces, not only in the open one.
  'unread',
];

const endsSession = isAnyOf(logout.fulfilled, logout.rejected);

const pick = <State extends object>(state: State, keys: readonly string[]) =>
  Object.fromEntries(Object.entries(state).filter(([key]) => keys.includes(key))) as State;

/**
 * Returns the part of the state that is kept after a sign-out or a change of the workspace. This is decided here for
 * all slices, because a slice that forgot to clear itself would show one user the data of another.
 */
function getRest<State extends object>(state: State, action: UnknownAction): State {
  // The steps of the sign-out still need to know who signs out, so the account is removed only at the end.
  if (logout.pending.match(action)) return pick(state, [...KEPT_ALWAYS, 'account']);
  if (endsSession(action))
    return pick(
      state,
      Object.keys(state).filter((key) => key !== 'account'),
    );
  return reset.fulfilled.match(action) ? pick(state, [...KEPT_ALWAYS, ...KEPT_UNTIL_SIGN_OUT]) : state;
}

export const withEndings =
  <State extends object>(
    reducer: Reducer<State, UnknownAction, State | undefined>,
  ): Reducer<State, UnknownAction, State | undefined> =>
  (state, action) =>
    reducer(state && getRest(state, action), action);

/** "session": until the sign-out. "workspace": until the workspace is changed or the user signs out. */
export type Span = 'session' | 'workspace';

const clearers: Record<Span, Set<() => void>> = { session: new Set(), workspace: new Set() };

/**
 * Registers a function that clears data which belongs to a user or a workspace but is kept outside of the store. It is
 * called when the store is cleared.
 */
export const forgetAfter = (span: Span, forget: () => void) => {
  clearers[span].add(forget);
};

function getEndedSpans(action: unknown): Span[] {
  if (logout.pending.match(action)) return ['session', 'workspace'];
  return reset.fulfilled.match(action) ? ['workspace'] : [];
}

/** Calls the functions registered with `forgetAfter`, after the state was cleared. */
export const endings: Middleware = () => (next) => (action) => {
  const result = next(action);
  for (const span of getEndedSpans(action)) for (const forget of clearers[span]) forget();
  return result;
};
