import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit';

type AnyState = Record<string, unknown>;

/** Dispatched with the slices stored on the device, by name, each with all or some of its members. */
export const restored = createAction<Record<string, AnyState>>('store/restored');

/** Puts the restored members into the state. All other members keep their initial values. */
export function withRestoredMembers<State extends object>(
  reducer: Reducer<State, UnknownAction, State | undefined>,
): Reducer<State> {
  return (state, action) => {
    if (!state || !restored.match(action)) return reducer(state, action);
    const next: AnyState = { ...(state as AnyState) };
    for (const [key, members] of Object.entries(action.payload)) {
      if (key in next) next[key] = { ...(next[key] as AnyState), ...members };
    }
    return reducer(next as State, action);
  };
}
