import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout, reset, resetsOn, signIn } from '@/core/store/lifecycle';
import { type RootState, root } from '@/core/store/store';
import { getSearchToken } from './actions';

export type SearchState = {
  /** A search bar is open. */
  isActive: boolean;
  token?: string;
};

const initialState: SearchState = { isActive: false };

export const search = createSlice({
  name: 'search',
  initialState,
  reducers: {
    setIsSearchActive: (state, { payload }: PayloadAction<boolean>) => {
      state.isActive = payload;
    },
  },
  extraReducers: (builder) => {
    resetsOn(builder, initialState, signIn.pending, logout.pending, reset.fulfilled);
    builder.addCase(getSearchToken.fulfilled, (state, { payload }) => {
      state.token = payload;
    });
  },
});

export const { setIsSearchActive } = search.actions;

export const getIsSearchActive = (state: RootState) => state.search.isActive;
export const getTypesenseToken = (state: RootState) => state.search.token;

search.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    search: SearchState;
  }
}
