/*
 * Checks two risky moments of saving a profile against the simulated platform: an answer that
 * refuses the changes after the form has closed, and a press on "Save" while a picture is still
 * pending. Both tests load the profile into the store first, since the form starts from it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import QuickActions from '@/design/quickActions/QuickActions';
import { openPhotoPicker } from '@/platform/photoPicker';
import type { PickedAsset } from '@/platform/pickers.types';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import EditProfileScreen from './EditProfileScreen';

jest.mock('@/platform/photoPicker');

beginAnew();

test('refused changes can be tried again, even if the form was opened anew by then', async () => {
  await store.dispatch(getUserProfile());
  const { open, routes } = renderRoutes({ EditProfile: EditProfileScreen });
  await open('EditProfile');
  fireEvent.change(screen.getAllByRole('textbox')[0] as HTMLElement, { target: { value: 'Johanna' } });
  // Set before the press, so that it meets this very request. The delay leaves time to open the
  // form again before the refusal arrives.
  platform.control.fault({ request: 'PUT /v4/users/me', status: 409, delay: 50 });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  // The form closes without waiting for the answer, which is why a refusal has to be reported by
  // an alert later.
  await waitFor(() => expect(routes()).toEqual(['Main']));
  await open('EditProfile');
  await answerAlert('last');
  // The typed name must be back in the form after the alert, although the form opened in between
  // started anew.
  await screen.findByDisplayValue('Johanna');
});

test('the profile is not saved without a chosen picture that is still being prepared', async () => {
  const picker = Promise.withResolvers<PickedAsset[]>();
  jest.mocked(openPhotoPicker).mockReturnValue(picker.promise);
  await store.dispatch(getUserProfile());
  const { open, routes } = renderRoutes({ EditProfile: EditProfileScreen, QuickActions });
  await open('EditProfile');
  fireEvent.click(screen.getByRole('button', { name: 'Your profile picture' }));
  fireEvent.click(await screen.findByText('Change profile picture'));
  await waitFor(() => expect(openPhotoPicker).toHaveBeenCalled());
  // The promise of the picker is still open here, so this press must have no effect.
  fireEvent.click(await screen.findByRole('button', { name: 'Save' }));
  await act(async () => picker.resolve([{ filename: 'me.png', path: 'data:,', mime: 'image/png' }]));
  // Had the early press been accepted, the form would have closed and EditProfile would be missing
  // from the routes.
  expect(routes()).toEqual(['Main', 'EditProfile']);

  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  // The platform assigns the id of the file, so any string will do. What matters is that the
  // request carries one.
  const sent = { body: { profilePictureFileId: expect.any(String) } };
  await waitFor(() => expect(platform.control.received('PUT /v4/users/me').at(-1)).toMatchObject(sent));
});
