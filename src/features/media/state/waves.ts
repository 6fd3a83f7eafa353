import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';

/** The measured bars and duration of a voice message. */
type VoiceWaves = {
  id: string;
  /** 45 bars from 0 to 1. */
  waves: number[];
  /** As text: "1:05". */
  duration: string;
};

type AddedWaves = { attachmentID: string; waves: number[]; duration: string };

const initialState: Record<string, VoiceWaves> = {};

/**
 * Older ones are measured again when they are next visible. Unsent texts are stored in the same record, and all of them
 * would be lost if it became too long: Android cannot read more than 2 MB at once.
 */
const MAX_KEPT = 500;

/** Stored on the device, and kept after a sign-out or a change of the workspace: a sound never changes. */
export const waves = createSlice({
  name: 'waves',
  initialState,
  reducers: {
    addWaves: (state, { payload: { attachmentID: id, waves, duration } }: PayloadAction<AddedWaves>) => {
      state[id] = { id, waves, duration };
      for (const oldest of Object.keys(state).slice(0, -MAX_KEPT)) delete state[oldest];
    },
  },
});

export const { addWaves } = waves.actions;

waves.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    waves: typeof initialState;
  }
}

export const getWaves = (state: RootState, id: string): VoiceWaves | undefined => state.waves[id];
