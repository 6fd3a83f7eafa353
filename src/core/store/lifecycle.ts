import { createAsyncThunk } from '@reduxjs/toolkit';

/**
 * Starts a sign-out. Dispatch `reset` afterwards, to remove what was loaded in
 * the meantime. `endings.ts` decides what is kept.
 */
export const logout = createAsyncThunk('thunks/logout', async () => true);

/** Clears what belongs to the open workspace, for example when another one is opened. */
export const reset = createAsyncThunk('reset', async () => true);
