import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { updateUserProfile } from '@/core/store/account/actions';
import type { AppDispatch } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { toProfileChanges } from '../logic/toProfileChanges';
import type { ProfileDraft } from '../types';

/** Saves the new profile. If that fails, an alert offers to open the form again with the typed values. */
export const saveProfile = (draft: ProfileDraft) => async (dispatch: AppDispatch) => {
  try {
    await dispatch(updateUserProfile(toProfileChanges(draft))).unwrap();
  } catch (error) {
    haptic.error();
    ErrorMsg.showUnsaved(getTranslator(), error, () => openBottomSheet('EditProfile', { draft }));
  }
};
