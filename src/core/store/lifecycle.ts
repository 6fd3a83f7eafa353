import { createAsyncThunk } from '@reduxjs/toolkit';

/** Starts a sign-out. Follow it with `reset`, for what has been loaded meanwhile. `endings.ts` tells what they leave. */
export const logout = createAsyncThunk('thunks/logout', async () => true);

/** Part of every change of the workspace. */
export const reset = createAsyncThunk('reset', async () => true);

export const signIn = createAsyncThunk('auth/signIn', async () => true);
