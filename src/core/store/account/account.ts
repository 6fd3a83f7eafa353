/*
 * Keeps the signed-in user and their workspace in the store. A loaded or saved profile replaces
 * `user`, while a running `updateUserProfile` has an entry in `changes`, so its values can show
 * before the platform answers. On success `profileSaved` arrives before the thunk is fulfilled, so
 * `user` has the new values by the time the entry goes; after a failure the old ones show again.
 */
import { createSlice, isAnyOf } from '@reduxjs/toolkit';
import type { AccountWorkspace, CurrentUser } from '@/model/people';
import { root } from '../store';
import { getUserProfile, type ProfileChanges, profileSaved, updateUserProfile } from './actions';

/** The signed-in user, as the active workspace describes them. */
export type SignedInUser = Omit<CurrentUser, 'mobileNumber'> & {
  /** The picture's address. Null if there is none. */
  profilePicture?: string | null;
  mobileNumber?: { mobilePrefix: string; mobile: string };
};

type AccountState = {
  /** The user as the platform has them. */
  user?: SignedInUser;
  /** Changes that are being saved, in their order. `getSignedInUser` applies them to `user`. */
  changes: { requestId: string; facts: Partial<SignedInUser> }[];
  workspace?: AccountWorkspace;
};

const initialState: AccountState = { changes: [] };

function applyProfile(state: AccountState, { payload }: { payload: CurrentUser }) {
  const { mobileNumber, profilePictureUrl, workspace } = payload;
  state.user = {
    ...payload,
    profilePicture: profilePictureUrl,
    mobileNumber: mobileNumber
      ? { mobilePrefix: String(mobileNumber.mobilePrefix), mobile: String(mobileNumber.mobile) }
      : undefined,
  };
  // Merged, so that fields which this answer lacks keep their earlier values.
  state.workspace = { ...state.workspace, ...workspace };
}

function toFacts({ countryCode, mobileNumber, profilePicture, ...others }: ProfileChanges) {
  const facts: Partial<SignedInUser> = { ...others };
  // A number without its calling code is left out, as it is in the request.
  if (countryCode && mobileNumber) facts.mobileNumber = { mobilePrefix: countryCode, mobile: mobileNumber };
  // Undefined means unchanged and null means removed. A new picture shows its local `uri` until
  // the answer brings the platform's address.
  if (profilePicture !== undefined) facts.profilePicture = profilePicture?.uri ?? null;
  return facts;
}

export const account = createSlice({
  name: 'account',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getUserProfile.fulfilled, applyProfile)
      .addCase(profileSaved, applyProfile)
      .addCase(updateUserProfile.pending, ({ changes }, { meta: { arg, requestId } }) => {
        changes.push({ requestId, facts: toFacts(arg) });
      })
      .addMatcher(isAnyOf(updateUserProfile.fulfilled, updateUserProfile.rejected), (state, { meta }) => {
        // Several changes can be waiting, so each request removes only its own entry.
        state.changes = state.changes.filter(({ requestId }) => requestId !== meta.requestId);
      });
  },
});

account.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    account: AccountState;
  }
}
