import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { renderRoutes } from '../../../../test/renderRoutes';
import AddContactScreen from './AddContactScreen';

beginAnew();

test('a double press on the button adds the contact once and does not report its address as taken', async () => {
  const onAdded = jest.fn();
  const onContactExistsError = jest.fn();
  const { open } = renderRoutes({ AddContact: AddContactScreen });
  await open('AddContact', { onAdded, onContactExistsError });
  const [address] = screen.getAllByRole('textbox');
  fireEvent.change(address as HTMLElement, { target: { value: 'ada@example.org' } });
  const button = screen.getByRole('button', { name: 'Weiter' });
  act(() => {
    button.click();
    button.click();
  });
  await waitFor(() => expect(onAdded).toHaveBeenCalledTimes(1));
  expect(onContactExistsError).not.toHaveBeenCalled();
  expect(platform.control.received({ request: 'POST *' })).toHaveLength(1);
});
