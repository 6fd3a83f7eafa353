/*
 * Opens the form for a new contact against the simulated platform and checks what the user meets
 * when requests are slow, fail or are started twice. Faults with a delay keep a request open while
 * the test leaves the form. The last test follows a phone number through the choice of a country
 * to the search text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import SelectCountryCode from '@/design/select/CountryCode';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../test/answerAlert';
import { pressTwice } from '../../../../test/pressTwice';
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
  const button = screen.getByRole('button', { name: 'Continue' });
  await pressTwice(button);
  await waitFor(() => expect(onAdded).toHaveBeenCalledTimes(1));
  expect(onContactExistsError).not.toHaveBeenCalled();
  // The callbacks run once even if two requests were sent, so the requests are counted as well.
  expect(platform.control.received('POST *')).toHaveLength(1);
});

test('a contact that could not be added after the form was left can be added again, but to no other workspace', async () => {
  const { open, routes } = renderRoutes({ AddContact: AddContactScreen });
  await open('AddContact', { onAdded: jest.fn(), onContactExistsError: jest.fn() });
  fireEvent.change(screen.getAllByRole('textbox')[0] as HTMLElement, { target: { value: 'ada@example.org' } });
  const failAfterLeaving = () => {
    // The delay keeps the request open until the press on "Close" has left the form, so the
    // failure arrives when there is no form to show it.
    platform.control.fault({ request: 'POST *', status: 500, delay: 100 });
    fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
    fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  };
  failAfterLeaving();
  await waitFor(() => expect(alertQueue.getCurrent()).toBeDefined());
  expect(routes()).toEqual(['Main']);
  // The last button of the alert opens the form again, filled with the values that were typed.
  await answerAlert('last');
  await screen.findByDisplayValue('ada@example.org');

  failAfterLeaving();
  // The workspace changes while the second request is still open. The alert then offers nothing
  // but "Ok", since a retry would add the contact to the workspace just entered.
  platform.enter(platform.workspaceIds[1]);
  expect((await answerAlert('last')).buttons.map(({ text }) => text)).toEqual(['Ok']);
});

test('a contact that was added after the form was left is no failure, even if its details do not load', async () => {
  await renderRoutes({ AddContact: AddContactScreen }).open('AddContact', {
    onAdded: jest.fn(),
    onContactExistsError: jest.fn(),
  });
  fireEvent.change(screen.getAllByRole('textbox')[0] as HTMLElement, { target: { value: 'ada@example.org' } });
  const request = 'GET */details';
  // The details are requested only after the contact was added, so this failure comes when the
  // contact already exists.
  platform.control.fault({ request, status: 500, delay: 100 });
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(platform.control.received(request)[0]?.status).toBe(500));
  // Lets the code that waits for the failed request run to its end. Without it the check below
  // could pass before an alert had a chance to appear.
  await act(async () => {});
  expect(alertQueue.getCurrent()).toBeUndefined();
});

test('a phone number can have the calling code of a country that shares it with others', async () => {
  const onAdded = jest.fn();
  const { open } = renderRoutes({ AddContact: AddContactScreen, SelectCountryCode });
  await open('AddContact', { onAdded, onContactExistsError: jest.fn() });
  // Jamaica has the calling code 1, as other countries do. With it the typed 8765550123 becomes
  // 18765550123, without a plus sign.
  fireEvent.change(screen.getAllByRole('textbox')[0] as HTMLElement, { target: { value: '8765550123' } });
  fireEvent.click(screen.getByText('+44'));
  fireEvent.click(await screen.findByText('Jamaica'));
  fireEvent.click(await screen.findByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(onAdded).toHaveBeenCalledWith(expect.objectContaining({ query: '18765550123' })));
});
