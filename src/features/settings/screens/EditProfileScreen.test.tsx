import { fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import EditProfileScreen from './EditProfileScreen';

beginAnew();

test('refused changes can be tried again, even if the form was opened anew by then', async () => {
  await store.dispatch(getUserProfile());
  const { open, routes } = renderRoutes({ EditProfile: EditProfileScreen });
  await open('EditProfile');
  fireEvent.change(screen.getAllByRole('textbox')[0] as HTMLElement, { target: { value: 'Johanna' } });
  platform.control.fault({ request: 'PUT /v4/users/me', status: 409, delay: 50 });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(routes()).toEqual(['Main']));
  await open('EditProfile');
  await answerAlert('last');
  await screen.findByDisplayValue('Johanna');
});
