import { ErrorMsg } from '@/core/api/ErrorMsg';
import { push } from '@/core/navigation/navigationService';
import { updateUserProfile } from '@/core/store/account/actions';
import type { AppDispatch } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import { toProfileChanges } from '../logic/toProfileChanges';
import type { ProfileDraft } from '../types';

/** Saves the new profile. If that fails, an alert offers to open the form again with the typed values. */
export const saveProfile = (edits: ProfileDraft) => async (dispatch: AppDispatch) => {
  try {
    await dispatch(updateUserProfile(toProfileChanges(edits))).unwrap();
  } catch (error) {
    // A form of its own: another one may be open by now, with other changes.
    ErrorMsg.showUnsaved(getTranslator(), error, () => push('EditProfile', { edits }));
  }
};
