/*
 * Drives the edit form through real routes against the simulated platform, mostly to check what
 * happens when a save, a refusal or a navigation overlaps with unsaved text. Most tests start from
 * `openForm`, which leaves a changed last name in a form above the profile. They then inject a
 * delay or failure and read the outcome from the list of routes, the fields on screen or the
 * requests the platform received.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { navigate } from '@/core/navigation/navigationService';
import { inTurn } from '@/core/store/inTurn';
import { store } from '@/core/store/store';
import '@/features/inbox/state/inbox';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../test/answerAlert';
import { pressTwice } from '../../../../test/pressTwice';
import { renderRoutes } from '../../../../test/renderRoutes';
import { setContact } from '../state/actions';
import EditContactProfile from './EditContactScreen';

beginWithPlatform();

const Other = () => <Text>Other</Text>;

/** Opens the form of a contact without a phone number above the profile, and changes the last name. */
async function openForm() {
  const { workspace } = platform;
  // The last name is needed to find its field by value. The missing phone number lets a test add
  // one as a new address. `every` also accepts a contact that has no addresses at all.
  const contact = [...workspace.contacts.values()].find(
    ({ lastName, handles }) => lastName && handles.every(({ type }) => type !== 'PHONE'),
  );
  const { open, routes } = renderRoutes({ ContactProfile: Other, EditContactProfile, Chat: Other });
  await open('ContactProfile');
  await open('EditContactProfile', { contactId: contact?.id });
  const name = `${contact?.lastName} Lovelace`;
  // Makes the form dirty: `Smith` becomes `Smith Lovelace`, a value the tests can look for later.
  fireEvent.change(await screen.findByDisplayValue(contact?.lastName ?? ''), { target: { value: name } });
  return { open, routes, name, id: contact?.id ?? '' };
}

test('a save that ends late closes the form and the profile, not a conversation opened meanwhile', async () => {
  const { open, routes } = await openForm();
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  await answerAlert('first');
  // The save chosen in the alert is still running here, so the form and the profile have to be
  // taken out from underneath this screen.
  await open('Chat');
  await waitFor(() => expect(routes()).toHaveLength(2));
  expect(routes()).toEqual(['Main', 'Chat']);
});

test('a notification that leads to a screen below the form first asks about the changes', async () => {
  const { routes, name } = await openForm();
  const pressNotification = () => act(async () => navigate('Reviews'));
  await pressNotification();
  await answerAlert('last');
  // The last answer keeps the form open with its text. The same press is then repeated with the
  // first answer, which lets the navigation go on.
  screen.getByDisplayValue(name);
  await pressNotification();
  await answerAlert('first');
  await waitFor(() => expect(routes()).toEqual(['Main']));
});

test('what could not be saved after the form was left can be saved again', async () => {
  const { name } = await openForm();
  // The delay leaves time to press Back before the refusal arrives, so the failure is reported
  // when the form is no longer there.
  platform.control.fault({ request: 'PATCH /v1/contacts/*', status: 409, delay: 100 });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  await waitFor(() => expect(alertQueue.getCurrent()).toBeDefined());
  expect(screen.queryByDisplayValue(name)).toBeNull();
  // This answer opens the form again with the edits that failed.
  await answerAlert('last');
  await screen.findByDisplayValue(name);
  // The button is rendered only for a form with changes or a running save, so finding it shows
  // that the restored text counts as an edit.
  screen.getByRole('button', { name: 'Save' });
});

test('after a save that was refused in part, only what was not saved stays an edit', async () => {
  const { id } = await openForm();
  fireEvent.change(screen.getByLabelText('Telefon'), { target: { value: '1701234567' } });
  // Only the request that adds the phone number is refused. The last name travels in a PATCH,
  // which succeeds.
  platform.control.fault({ request: 'POST /v1/contacts/*', status: 409 });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  await screen.findByText('The sandbox was asked to fail here');
  // The last name is saved and no longer an edit, so its field follows the live event. The phone
  // number was refused, so the typed text must survive that event.
  act(() => void store.dispatch(setContact({ id, lastName: 'Changed by a colleague' })));
  screen.getByDisplayValue('Changed by a colleague');
  screen.getByDisplayValue('1701234567');
});

test('a form that is being saved takes no further text, since it would be lost, and no second press', async () => {
  const { routes, name, id } = await openForm();
  // A fault without a status only slows the request, which keeps the form in its saving state
  // during the next steps.
  platform.control.fault({ request: 'PATCH /v1/contacts/*', delay: 100 });
  const countSaves = () => platform.control.received('PATCH /v1/contacts/*').length;
  // Comparing with the count before the press leaves out any update requests received earlier.
  const before = countSaves();
  const button = screen.getByRole('button', { name: 'Save' });
  await pressTwice(button);
  fireEvent.change(screen.getByDisplayValue(name), { target: { value: 'King' } });
  screen.getByDisplayValue(name);
  await waitFor(() => expect(routes()).toEqual(['Main', 'ContactProfile']));
  // The changes of a contact are sent one after the other: a second save would have been sent by the end of this turn.
  await inTurn([id], async () => {});
  expect(countSaves()).toBe(before + 1);
});

test('a contact whose attribute values did not load can be edited only after a retry', async () => {
  const { workspace } = platform;
  const contact = [...workspace.contacts.values()].findLast(({ lastName }) => lastName);
  const { id, lastName } = contact ?? {};
  // The contact itself arrives with a last name, so only the missing attribute values keep the
  // form from showing.
  platform.control.fault({ request: `GET /v5/contacts/${id}`, status: 200, body: { id, lastName, lists: [] } });
  // The first request uses up this fault, so the retry gets a real answer.
  platform.control.fault({ request: `GET /v2/contacts/${id}/details`, status: 409 });
  await renderRoutes({ EditContactProfile }).open('EditContactProfile', { contactId: id });
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByDisplayValue(lastName ?? '');
});
