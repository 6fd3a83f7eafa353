import { createAction } from '@reduxjs/toolkit';
import type { ByActor } from '@/core/api/createHttpClient';
import { toFileFormData } from '@/core/api/endpoints/toFileFormData';
import { isOutcomeUnknown } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import type { LocalAttachment } from '@/model/files';
import type { CurrentUser } from '@/model/people';
import { getActor } from '../../session/Actor';
import { inTurn } from '../inTurn';
import { createAppThunk, type RootState } from '../store';
import { getSignedInUserWithLanguage } from './selectors';

export type ProfileChanges = {
  firstName?: string;
  lastName?: string;
  /** In capitals: "EN". */
  language?: string;
  /** Without "+": "49". */
  countryCode?: string;
  /** Without the calling code. */
  mobileNumber?: string;
  /** Null removes the picture. */
  profilePicture?: Pick<LocalAttachment, 'id' | 'uri' | 'name' | 'type'> | null;
};

/** Counts the answers to changes. */
let saves = 0;

/** Loads the profile, and again if a change was saved meanwhile: the first answer may then be older than the change. */
async function loadProfile(): Promise<CurrentUser> {
  const before = saves;
  const { data } = await RestApi.getUserProfile();
  return saves === before ? data : loadProfile();
}

export const getUserProfile = createAppThunk('account/getUserProfile', loadProfile);

export const profileSaved = createAction<CurrentUser>('account/profileSaved');

async function uploadPicture(picture: ProfileChanges['profilePicture'], by: ByActor) {
  if (!picture) return picture;
  const { data } = await RestApi.uploadProfilePicture(await toFileFormData([picture]), by);
  return data.fileIds[0];
}

/**
 * The record as the platform has it. The store lacks it until the first load has ended, and after a change of the
 * workspace it has another one. A record without names would erase them on the platform.
 */
async function getSavedProfile(state: RootState, by: Required<ByActor>): Promise<Record<string, unknown>> {
  const isStored = state.account.user && by.actor.workspaceId === getActor().workspaceId;
  return isStored ? { ...getSignedInUserWithLanguage(state) } : { ...(await RestApi.getUserProfile(by)).data };
}

/**
 * Saves the given parts of the profile. The platform expects the whole record each time, so changes are sent one after
 * the other: sent at the same time, an older value could overwrite a newer one.
 */
export const updateUserProfile = createAppThunk(
  'account/updateUserProfile',
  async ({ firstName, lastName, language, countryCode, mobileNumber, profilePicture }: ProfileChanges, api) => {
    const by = { actor: getActor() };
    const save = async () => {
      // The upload comes first: it can take long, and the profile can change in the meantime.
      const profilePictureFileId = await uploadPicture(profilePicture, by);
      const body = await getSavedProfile(api.getState(), by);
      const phoneNumber = countryCode && mobileNumber ? countryCode + mobileNumber : undefined;
      const changes = { firstName, lastName, language, phoneNumber, profilePictureFileId };
      for (const [name, value] of Object.entries(changes)) if (value !== undefined) body[name] = value;
      try {
        const { data } = await RestApi.updateUserProfile(body, by);
        saves++;
        // Within this turn, because the next change is based on it.
        api.dispatch(profileSaved(data));
        return data;
      } catch (failure) {
        // The platform may have saved it nevertheless. The next change would then overwrite it with the older values.
        if (isOutcomeUnknown(failure)) await api.dispatch(getUserProfile());
        throw failure;
      }
    };
    return inTurn(['profile'], save, by.actor);
  },
);
