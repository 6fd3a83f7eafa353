/*
 * Opens the profile of contacts from the simulated platform, with faults that make requests fail
 * or wait. Most of the checks concern data that is missing for now: it must not look like data
 * that is empty. The last test adds the picker of lists and lets the platform refuse a choice
 * while the picker is open again.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/features/inbox/state/inbox';
import '@/features/workflows/state/workflows';
import { renderRoutes } from '../../../../test/renderRoutes';
import ContactList from './ContactListScreen';
import ContactProfile from './ContactProfileScreen';

beginAnew();

test('a contact that could not be loaded does not look like one without lists, and can be loaded again', async () => {
  const { workspace } = platform;
  // Needs a contact that is in a list, since only then would a profile without lists be wrong.
  const contact = [...workspace.contacts.values()].find(({ listIds }) => listIds.length > 0);
  const list = workspace.contactLists.get(contact?.listIds[0] ?? '');
  // The fault covers several requests, so a repeated attempt fails too until `clearFaults` lets
  // the retry succeed.
  platform.control.fault({ request: 'GET */contacts/*', status: 500, times: 9 });

  await renderRoutes({ ContactProfile }).open('ContactProfile', { contactId: contact?.id });
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('Part of these contact lists')).toBeNull();
  platform.control.clearFaults();
  fireEvent.click(retry);
  await screen.findByText(list?.name ?? '');
});

test('running workflows that could not be loaded are not left out without a word', async () => {
  const { workspace } = platform;
  // The contact is found through a pending run, so its profile has an active workflow to show.
  const run = [...workspace.workflowRuns.values()].findLast(({ status }) => status === 'PENDING');
  // Only the runs fail. The rest of the profile loads, and the retry stands in the place of the
  // workflows.
  platform.control.fault({ request: 'GET /v1/workflow-runs', status: 500, times: 9 });
  await renderRoutes({ ContactProfile }).open('ContactProfile', { contactId: run?.contactId });
  const retry = await screen.findByText('Try again');
  platform.control.clearFaults();
  fireEvent.click(retry);
  await screen.findByText('Active automation');
});

test('screen readers read the pinned attributes', async () => {
  const { workspace } = platform;
  const { id: contactId, lastName } = [...workspace.contacts.values()].find((one) => one.lastName) ?? {};
  await renderRoutes({ ContactProfile }).open('ContactProfile', { contactId });
  await screen.findByText(lastName ?? 'no name');
  // `getByRole` throws if no button has the name in its accessible label, so it is the check
  // itself.
  screen.getByRole('button', { name: new RegExp(lastName ?? 'no name') });
});

test('pinned attributes do not look empty before their values have loaded', async () => {
  const [contactId] = platform.workspace.contacts.keys();
  // The test resolves this promise itself, so the state before the answer lasts as long as the
  // checks need.
  const answer = Promise.withResolvers<void>();
  platform.control.fault({ request: 'GET */contacts/*', hold: answer.promise, times: 2 });
  await renderRoutes({ ContactProfile }).open('ContactProfile', { contactId });
  await screen.findByText('Pinned items');
  // The dash stands for an attribute without a value, so it may appear only once the answer is
  // there.
  expect(screen.queryByText('–')).toBeNull();
  answer.resolve();
  await screen.findAllByText('–');
});

test('the open picker of lists follows an earlier choice that is refused, and saves only the new one', async () => {
  const { workspace } = platform;
  // Starts without lists, so that at the end the contact must be in the wanted list alone.
  const contact = [...workspace.contacts.values()].find(({ listIds }) => listIds.length === 0);
  const [refused, wanted] = [...workspace.contactLists.values()];
  const request = `POST */contact-lists/${refused?.id}/contacts`;
  const refusal = Promise.withResolvers<void>();
  // The refusal is held back until the picker has been opened a second time.
  platform.control.fault({ request, status: 409, hold: refusal.promise });
  await renderRoutes({ ContactProfile, ContactList }).open('ContactProfile', { contactId: contact?.id });
  const openPicker = async () => {
    const field = await screen.findByRole('button', { name: /^Part of these contact lists/ });
    // The field is disabled until the contact has loaded, and a click before that would do
    // nothing.
    await waitFor(() => expect(field).toHaveProperty('disabled', false));
    fireEvent.click(field);
  };
  const find = (name = '') => screen.findByRole('checkbox', { name });
  const save = () => fireEvent.click(screen.getByRole('button', { name: 'Save' }));

  await openPicker();
  fireEvent.click(await find(refused?.name));
  save();
  await openPicker();
  const earlier = await find(refused?.name);
  // Already ticked although the platform has not answered: the profile shows a choice before it is
  // confirmed.
  expect(earlier.getAttribute('aria-checked')).toBe('true');
  refusal.resolve();
  await waitFor(() => expect(earlier.getAttribute('aria-checked')).toBe('false'));
  fireEvent.click(await find(wanted?.name));
  save();
  await waitFor(() => expect(contact?.listIds).toEqual([wanted?.id]));
  // A second request would mean that saving the new choice had sent the refused list again.
  expect(platform.control.received(request)).toHaveLength(1);
});
