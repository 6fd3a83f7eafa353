import { isAnyOf, type Middleware, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { logout, reset, signIn } from './lifecycle';

/** Slices that outlive a person's session and a visit to a workspace. All others begin anew after either. */
const LASTING: readonly string[] = [
  // Typed text is never lost: it waits for the person who typed it.
  'chatsDraft',
  // How a recording looks is measured once; a recording never changes.
  'waves',
];

/** These begin anew with a person's session only. */
const LASTING_ALL_VISITS: readonly string[] = [
  // What is unread in all workspaces of the person, whichever is open.
  'unread',
];

const beginsSession = isAnyOf(logout.pending, signIn.pending);
const endsSession = isAnyOf(logout.fulfilled, logout.rejected);

const pick = <State extends object>(state: State, keys: readonly string[]) =>
  Object.fromEntries(Object.entries(state).filter(([key]) => keys.includes(key))) as State;

/**
 * What a sign-out and a switch of the workspace leave of the state. No slice sees to that itself, so that none can
 * forget it and show one person what belongs to another.
 */
function getRest<State extends object>(state: State, action: UnknownAction): State {
  // Until the end of the sign-out its steps still have to know who signs out.
  if (beginsSession(action)) return pick(state, [...LASTING, 'account']);
  if (endsSession(action))
    return pick(
      state,
      Object.keys(state).filter((key) => key !== 'account'),
    );
  return reset.fulfilled.match(action) ? pick(state, [...LASTING, ...LASTING_ALL_VISITS]) : state;
}

export const withEndings =
  <State extends object>(
    reducer: Reducer<State, UnknownAction, State | undefined>,
  ): Reducer<State, UnknownAction, State | undefined> =>
  (state, action) =>
    reducer(state && getRest(state, action), action);

/** "visit": the time in one workspace. It ends with every session as well. */
export type Span = 'session' | 'visit';

const clearers: Record<Span, Set<() => void>> = { session: new Set(), visit: new Set() };

/**
 * For what is kept outside of the state and belongs to a person or a customer: picked files, typed parts, open
 * recordings. It is forgotten together with the state.
 */
export const forgetAfter = (span: Span, forget: () => void) => {
  clearers[span].add(forget);
};

/** Calls what was registered, after the state has begun anew. */
export const endings: Middleware = () => (next) => (action) => {
  const result = next(action);
  const spans: Span[] = beginsSession(action) ? ['session', 'visit'] : reset.fulfilled.match(action) ? ['visit'] : [];
  for (const span of spans) for (const forget of clearers[span]) forget();
  return result;
};
