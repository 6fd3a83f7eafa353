import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import '@/features/inbox/state/inbox';
import { i18n } from '@/i18n/i18n';
import { alertQueue } from '@/platform/alert';
import { renderRoutes } from '../../../../test/renderRoutes';
import EditContactProfile from './EditContactScreen';

beginWithPlatform();
beforeAll(() => i18n.changeLocale('en'));

const Other = () => <Text>Other</Text>;

/** Opens the form above the profile and changes the last name. */
async function openForm() {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const contact = [...(workspace?.contacts.values() ?? [])].find(({ lastName }) => lastName);
  const { open, routes } = renderRoutes({ ContactProfile: Other, EditContactProfile, Chat: Other });
  await open('ContactProfile');
  await open('EditContactProfile', { contactId: contact?.id });
  const name = `${contact?.lastName} Lovelace`;
  fireEvent.change(await screen.findByDisplayValue(contact?.lastName ?? ''), { target: { value: name } });
  return { open, routes, name };
}

test('a save that ends late closes the form and the profile, not a conversation opened meanwhile', async () => {
  const { open, routes } = await openForm();
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  const alert = alertQueue.getCurrent();
  act(() => alertQueue.answer(alert?.id ?? 0, alert?.buttons[0]));
  await open('Chat');
  await waitFor(() => expect(routes()).toHaveLength(2));
  expect(routes()).toEqual(['Main', 'Chat']);
});

test('a form that is being saved takes no further text, since it would be lost', async () => {
  const { routes, name } = await openForm();
  platform.control.fault({ request: 'PATCH /v1/contacts/*', delay: 100 });
  fireEvent.click(screen.getByRole('button', { name: 'Save' }));
  fireEvent.change(screen.getByDisplayValue(name), { target: { value: 'King' } });
  screen.getByDisplayValue(name);
  await waitFor(() => expect(routes()).toEqual(['Main', 'ContactProfile']));
});
