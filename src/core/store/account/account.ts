import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CurrentUser, WorkspaceSummary } from '@/model/people';
import { root } from '../store';
import { getUserProfile, updateUserProfile } from './actions';

/** The signed-in user, as the active workspace describes them. */
export type SignedInUser = Omit<CurrentUser, 'mobileNumber'> & {
  /** Null after the picture was removed on this device but not saved yet. */
  profilePicture?: string | null;
  mobileNumber?: { mobilePrefix: string; mobile: string };
};

export type AccountState = {
  user?: SignedInUser;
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
  state.workspace = { ...state.workspace, ...workspace };
}

export const account = createSlice({
  name: 'account',
  initialState,
  reducers: {
    /** Shows changes while they are being saved, and restores the old values if that fails. */
    changeUser: ({ user }, { payload }: PayloadAction<Partial<SignedInUser>>) => {
      if (user) Object.assign(user, payload);
    },
    /** Only changes the shown picture. The profile editor saves the removal. */
    deleteProfilePicture: ({ user }) => {
      if (user) user.profilePicture = null;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getUserProfile.fulfilled, applyProfile);
    builder.addCase(updateUserProfile.fulfilled, applyProfile);
  },
});

export const { changeUser, deleteProfilePicture } = account.actions;

account.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    account: AccountState;
  }
}
