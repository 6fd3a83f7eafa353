import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { changeUser, restoreUser, type SignedInUser } from '@/core/store/account/account';
import { updateUserProfile } from '@/core/store/account/actions';
import type { AppDispatch } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { toProfileChanges } from '../logic/toProfileChanges';
import type { ProfileDraft } from '../types';

/** The changes that were made last. */
let latest: ProfileDraft | undefined;

/**
 * Shows the new profile at once. If the save fails the old one returns, and the form opens again with the typed values.
 */
export const saveProfile = (draft: ProfileDraft) => async (dispatch: AppDispatch) => {
  const changes = toProfileChanges(draft);
  const { firstName, lastName, countryCode, mobileNumber, profilePicture } = changes;
  const shown: Partial<SignedInUser> = { firstName, lastName };
  if (countryCode && mobileNumber) shown.mobileNumber = { mobilePrefix: countryCode, mobile: mobileNumber };
  if (profilePicture !== undefined) shown.profilePicture = profilePicture?.uri ?? null;

  latest = draft;
  dispatch(changeUser(shown));
  try {
    await dispatch(updateUserProfile(changes)).unwrap();
  } catch (failure) {
    // Changes that were made after these are still being saved, so they stay visible.
    if (latest === draft) dispatch(restoreUser());
    haptic.error();
    ErrorMsg.showWithRetry(getTranslator(), failure, () => openBottomSheet('EditProfile', { draft }));
  }
};
