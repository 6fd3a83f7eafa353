import type { ByActor } from '@/core/api/createHttpClient';
import { toFileFormData } from '@/core/api/endpoints/toFileFormData';
import { RestApi } from '@/core/api/RestApi';
import type { LocalAttachment } from '@/model/files';
import { getActor } from '../../session/Actor';
import { inTurn } from '../inTurn';
import { createAppThunk } from '../store';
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
  profilePicture?: Pick<LocalAttachment, 'uri' | 'name' | 'type'> | null;
};

export const getUserProfile = createAppThunk('account/getUserProfile', async () => {
  const { data } = await RestApi.getUserProfile();
  return data;
});

async function uploadPicture(picture: ProfileChanges['profilePicture'], by: ByActor) {
  if (!picture) return picture;
  const { data } = await RestApi.uploadProfilePicture(await toFileFormData([picture]), by);
  return data.fileIds[0];
}

/**
 * Saves the given parts of the profile. The platform wants the whole record every time, so one change waits for the one
 * before it: side by side, the last choice could lose to an earlier one.
 */
export const updateUserProfile = createAppThunk(
  'account/updateUserProfile',
  async ({ firstName, lastName, language, countryCode, mobileNumber, profilePicture }: ProfileChanges, api) => {
    const by = { actor: getActor() };
    const profilePictureFileId = await uploadPicture(profilePicture, by);
    return inTurn(['profile'], async () => {
      const body: Record<string, unknown> = { ...getSignedInUserWithLanguage(api.getState()) };
      // What the app shows, perhaps a picture that is still on the phone. The platform names pictures by their file.
      delete body.profilePicture;
      const phoneNumber = countryCode && mobileNumber ? countryCode + mobileNumber : undefined;
      const changes = { firstName, lastName, language, phoneNumber, profilePictureFileId };
      for (const [name, value] of Object.entries(changes)) if (value !== undefined) body[name] = value;
      const { data } = await RestApi.updateUserProfile(body, by);
      return data;
    });
  },
);
