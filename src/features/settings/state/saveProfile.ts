import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { changeUser, type SignedInUser } from '@/core/store/account/account';
import { updateUserProfile } from '@/core/store/account/actions';
import { getSignedInUser } from '@/core/store/account/selectors';
import type { AppDispatch, RootState } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { toProfileChanges } from '../logic/toProfileChanges';
import type { ProfileDraft } from '../types';

/**
 * Shows the new profile at once. If the save fails the old one returns, and the form opens again with the typed values.
 */
export const saveProfile = (draft: ProfileDraft) => async (dispatch: AppDispatch, getState: () => RootState) => {
  const user = getSignedInUser(getState());
  const changes = toProfileChanges(draft);
  const { firstName, lastName, countryCode, mobileNumber, profilePicture } = changes;
  const shown: Partial<SignedInUser> = { firstName, lastName };
  if (countryCode && mobileNumber) shown.mobileNumber = { mobilePrefix: countryCode, mobile: mobileNumber };
  if (profilePicture !== undefined) shown.profilePicture = profilePicture?.uri ?? null;
  const names = Object.keys(shown) as (keyof SignedInUser)[];
  const before = Object.fromEntries(names.map((name) => [name, user?.[name]]));

  dispatch(changeUser(shown));
  try {
    await dispatch(updateUserProfile(changes)).unwrap();
  } catch (failure) {
    dispatch(changeUser(before));
    haptic.error();
    ErrorMsg.showWithRetry(getTranslator(), failure, () => openBottomSheet('EditProfile', { draft }));
  }
};
