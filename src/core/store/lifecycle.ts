import { createAsyncThunk } from '@reduxjs/toolkit';

/** Clears what belongs to the user. `endings.ts` decides what is kept. */
export const logout = createAsyncThunk('thunks/logout', async () => true);

/** Clears what belongs to the open workspace, for example when another one is opened. */
export const reset = createAsyncThunk('reset', async () => true);
