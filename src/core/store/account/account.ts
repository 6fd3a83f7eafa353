import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CurrentUser, WorkspaceSummary } from '@/model/people';
import { root } from '../store';
import { getUserProfile, profileSaved } from './actions';

/** The signed-in user, as the active workspace describes them. */
export type SignedInUser = Omit<CurrentUser, 'mobileNumber'> & {
  /** Null after the picture was removed on this device but not saved yet. */
  profilePicture?: string | null;
  mobileNumber?: { mobilePrefix: string; mobile: string };
};

export type AccountState = {
  user?: SignedInUser;
  /** The user as the platform has them, while `user` has changes that are still being saved. */
  saved?: SignedInUser;
  workspace?: WorkspaceSummary;
  /**
   * The profile is loaded again when this number changes. No action changes it; it only returns to its initial value
   * with the rest of the state.
   */
  force: number;
};

const initialState: AccountState = { force: 0 };

function applyProfile(state: AccountState, { payload }: { payload: CurrentUser }) {
  const { mobileNumber, profilePictureUrl, workspace } = payload;
  state.user = {
    ...payload,
    profilePicture: profilePictureUrl,
    mobileNumber: mobileNumber
      ? { mobilePrefix: String(mobileNumber.mobilePrefix), mobile: String(mobileNumber.mobile) }
      : undefined,
  };
  state.saved = undefined;
  state.workspace = { ...state.workspace, ...workspace };
}

export const account = createSlice({
  name: 'account',
  initialState,
  reducers: {
    /** Shows changes while they are being saved. */
    changeUser: (state, { payload }: PayloadAction<Partial<SignedInUser>>) => {
      if (!state.user) return;
      state.saved ??= state.user;
      state.user = { ...state.user, ...payload };
    },
    /** Takes back changes that were not saved. */
    restoreUser: (state) => {
      state.user = state.saved ?? state.user;
      state.saved = undefined;
    },
    /** Only changes the shown picture. The profile editor saves the removal. */
    deleteProfilePicture: ({ user }) => {
      if (user) user.profilePicture = null;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getUserProfile.fulfilled, applyProfile);
    builder.addCase(profileSaved, applyProfile);
  },
});

export const { changeUser, restoreUser, deleteProfilePicture } = account.actions;

account.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    account: AccountState;
  }
}
