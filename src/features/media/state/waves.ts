import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';

/** How a voice message looks, measured once on this device. */
export type VoiceWaves = {
  id: string;
  /** 45 bars from 0 to 1. */
  waves: number[];
  /** As it is shown: "1:05". */
  duration: string;
};

type AddedWaves = { attachmentID: string; waves: number[]; duration: string };

const initialState: Record<string, VoiceWaves> = {};

/** Kept on the device. A sound never changes, so its waves outlive sign-outs and changes of the workspace. */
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
