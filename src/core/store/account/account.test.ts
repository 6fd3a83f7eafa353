/*
 * Runs the account thunks, slice and selectors against a test platform, and compares what was sent
 * with what the store shows. The profile is loaded before each test, so `getUser` has an answer
 * from the start. Faults delay or refuse single kinds of request, which brings overlapping saves
 * and loads into the order that a test needs.
 */
import { forgetAnswers } from '../../api/responseCache';
import { beginAnew, platform } from '../../api/testing/platform';
import { logout, reset } from '../lifecycle';
import { store } from '../store';
import './account';
import { getUserProfile, type ProfileChanges, updateUserProfile } from './actions';
import { getSignedInUser, getSignedInUserIds, getWorkspaceGlobalId, isUserLimited } from './selectors';

beginAnew();
beforeEach(() => store.dispatch(getUserProfile()).unwrap());

/**
 * Includes changes that are still being saved, not just what the platform has confirmed.
 */
const getUser = () => getSignedInUser(store.getState());
const save = (changes: ProfileChanges) => store.dispatch(updateUserProfile(changes)).unwrap();
/**
 * The body of the latest save, or undefined if none was sent.
 */
const getSent = () => platform.control.received('PUT /v4/users/me').at(-1)?.body;
const portrait = { id: 'me', uri: 'data:image/png;base64,iVBORw0KGgo=', name: 'me.png', type: 'image/png' };

test('keeps the user and the workspace until the end of a sign-out', async () => {
  const { members, globalId } = platform.workspace;
  expect(members.get(getUser()?.id ?? '')).toMatchObject({ globalId: getUser()?.globalId });
  expect(getWorkspaceGlobalId(store.getState())).toBe(globalId);
  expect(isUserLimited(store.getState())).toBe(false);

  // Not awaited at once, because the ids must still be readable while the sign-out runs.
  const signingOut = store.dispatch(logout());
  expect(getSignedInUserIds(store.getState()).id).toBeDefined();
  await signingOut;
  expect(getSignedInUserIds(store.getState())).toEqual({ id: undefined, globalId: undefined });
  expect(isUserLimited(store.getState())).toBe(true);
});

test('sends the complete profile with the given changes', async () => {
  const { firstName, email, language } = getUser() ?? {};
  await save({ lastName: 'Nowak', countryCode: '49', mobileNumber: '1701234567' });

  // The calling code and the number are sent joined, '49' + '1701234567', but the store keeps them
  // apart.
  expect(getSent()).toMatchObject({ firstName, email, language, lastName: 'Nowak', phoneNumber: '491701234567' });
  // An untouched picture stays out of the changes. Null would remove it.
  expect(getSent()).not.toHaveProperty('profilePictureFileId');
  expect(getUser()).toMatchObject({ lastName: 'Nowak', mobileNumber: { mobilePrefix: '49', mobile: '1701234567' } });
});

test('uploads a new picture first, even if the token has expired, and can remove it', async () => {
  platform.control.expireTokens();
  await save({ profilePicture: portrait });
  expect(getUser()?.profilePicture).toContain('me.png');

  await save({ profilePicture: null });
  expect(getSent()).toMatchObject({ profilePictureFileId: null });
  expect(getUser()?.profilePicture).toBeNull();
});

test('saves the profile in the workspace in which it was changed, even if another one is open by then', async () => {
  const [first, second] = platform.workspaceIds;
  const { id, firstName, lastName } = getUser() ?? {};
  // Holds the first save in its upload while the workspace changes below. The second save waits
  // for its turn behind it.
  platform.control.fault({ request: 'POST /v1/files', delay: 100 });
  const saving = [save({ profilePicture: portrait }), save({ language: 'FR' })];
  platform.enter(second);
  await store.dispatch(reset());
  await store.dispatch(getUserProfile());
  await Promise.all(saving);
  const changes = platform.control.received().filter(({ method }) => method !== 'GET');
  expect(changes.map(({ method, workspaceId }) => [method, workspaceId])).toEqual([
    ['POST', first],
    ['PUT', first],
    ['PUT', first],
  ]);
  // By now the store describes the second workspace, so `getSavedProfile` has to request the
  // record of the first one. The names come from there.
  expect(getSent()).toMatchObject({ id, firstName, lastName, language: 'FR' });
});

test('keeps the name if the language is saved before the profile has loaded', async () => {
  const { firstName, lastName } = getUser() ?? {};
  // With no user in the store, the save has to fetch the record first. Otherwise its body would
  // hold the language alone.
  await store.dispatch(reset());
  await save({ language: 'FR' });
  expect(getUser()).toMatchObject({ firstName, lastName, language: 'FR' });
});

test('keeps the profile and saves nothing if the upload fails', async () => {
  const before = getUser();
  platform.control.fault({ request: 'POST /v1/files', status: 409 });
  await expect(save({ firstName: 'Eve', profilePicture: portrait })).rejects.toMatchObject({ statusCode: 409 });
  expect(getSent()).toBeUndefined();
  // `toBe` asks for the very same object: the failed change has left `changes`, and `user` was not
  // replaced.
  expect(getUser()).toBe(before);
});

test('keeps what another device has changed during the upload of a picture', async () => {
  platform.control.fault({ request: 'POST /v1/files', delay: 200 });
  const saving = save({ profilePicture: portrait });
  // Plays the other device by writing straight into the platform's record while the upload is
  // delayed.
  Object.assign(platform.workspace.members.get(getUser()?.id ?? '') ?? {}, { lastName: 'Nowak' });
  forgetAnswers();
  await store.dispatch(getUserProfile());
  // The save builds its body after the upload, from the reloaded store. A body built earlier would
  // send the old last name back.
  await saving;
  expect(getUser()?.lastName).toBe('Nowak');
});

test('the last of two quick changes counts, even if the first one takes longer', async () => {
  platform.control.fault({ request: 'PUT /v4/users/me', delay: 200 });
  await Promise.all([save({ language: 'DE' }), save({ language: 'FR' })]);
  const requests = platform.control.received('PUT /v4/users/me');
  // The order shows that the second request waited for the slow first one instead of overtaking
  // it.
  expect(requests.map(({ body }) => (body as { language: string }).language)).toEqual(['DE', 'FR']);
  expect(getUser()?.language).toBe('FR');

  platform.control.fault({ request: 'POST /v1/files', delay: 200 });
  await Promise.all([save({ firstName: 'Eva', profilePicture: portrait }), save({ firstName: 'Ida' })]);
  // The second save starts from the answer to the first, so it replaces 'Eva' with 'Ida' and keeps
  // the new picture.
  expect(getUser()).toMatchObject({ firstName: 'Ida', profilePicture: expect.stringContaining('me.png') });
});
