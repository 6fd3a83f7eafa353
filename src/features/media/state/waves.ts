import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';

/** The measured bars and duration of a voice message. */
export type VoiceWaves = {
  id: string;
  /** 45 bars from 0 to 1. */
  waves: number[];
  /** As text: "1:05". */
  duration: string;
};

type AddedWaves = { attachmentID: string; waves: number[]; duration: string };

const initialState: Record<string, VoiceWaves> = {};

/** Stored on the device, and kept after a sign-out or a change of the workspace: a sound never changes. */
export const waves = createSlice({
  name: 'waves',
  initialState,
  reducers: {
    addWaves: (state, { payload: { attachmentID: id, waves, duration } }: PayloadAction<AddedWaves>) => {
      state[id] = { id, waves, duration };
    },
    removeWave: (state, { payload }: PayloadAction<{ id: string }>) => {
      delete state[payload.id];
    },
  },
});

export const { addWaves, removeWave } = waves.actions;

waves.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    waves: typeof initialState;
  }
}

export const getWaves = (state: RootState, id?: string): VoiceWaves | undefined => (id ? state.waves[id] : undefined);
