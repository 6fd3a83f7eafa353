import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { alertQueue } from '@/platform/alert';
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

test('a contact that could not be added after the form was left can be added again', async () => {
  const { open, routes } = renderRoutes({ AddContact: AddContactScreen });
  await open('AddContact', { onAdded: jest.fn(), onContactExistsError: jest.fn() });
  fireEvent.change(screen.getAllByRole('textbox')[0] as HTMLElement, { target: { value: 'ada@example.org' } });
  platform.control.fault({ request: 'POST *', status: 500, delay: 100 });
  fireEvent.click(screen.getByRole('button', { name: 'Weiter' }));
  fireEvent.click(screen.getByRole('button', { name: 'Schließen' }));
  await waitFor(() => expect(alertQueue.getCurrent()).toBeDefined());
  expect(routes()).toEqual(['Main']);
  const { id = 0, buttons = [] } = alertQueue.getCurrent() ?? {};
  act(() => alertQueue.answer(id, buttons.at(-1)));
  await screen.findByDisplayValue('ada@example.org');
});

test('a contact that was added after the form was left is no failure, even if its details do not load', async () => {
  await renderRoutes({ AddContact: AddContactScreen }).open('AddContact', {
    onAdded: jest.fn(),
    onContactExistsError: jest.fn(),
  });
  fireEvent.change(screen.getAllByRole('textbox')[0] as HTMLElement, { target: { value: 'ada@example.org' } });
  const request = 'GET */details';
  platform.control.fault({ request, status: 500, delay: 100 });
  fireEvent.click(screen.getByRole('button', { name: 'Weiter' }));
  fireEvent.click(screen.getByRole('button', { name: 'Schließen' }));
  await waitFor(() => expect(platform.control.received({ request })[0]?.status).toBe(500));
  await act(async () => {});
  expect(alertQueue.getCurrent()).toBeUndefined();
});
