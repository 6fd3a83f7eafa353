import { type ActionReducerMapBuilder, createAsyncThunk } from '@reduxjs/toolkit';

/** Starts a sign-out. Follow it with `reset`, which also empties what only belongs to a workspace. */
export const logout = createAsyncThunk('thunks/logout', async () => true);

/** Part of every change of the workspace: its completion empties every slice but composer drafts and waveforms. */
export const reset = createAsyncThunk('reset', async () => true);

export const signIn = createAsyncThunk('auth/signIn', async () => true);

/**
 * The slice is back to its initial state after each of the given outcomes:
 * `extraReducers: (builder) => { resetsOn(builder, initialState, logout.pending, reset.fulfilled); … }`.
 */
export function resetsOn<State>(
  builder: ActionReducerMapBuilder<State>,
  initialState: State,
  ...outcomes: { type: string }[]
) {
  for (const { type } of outcomes) builder.addCase(type, () => initialState);
}
