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

test('a save that ends late closes the form and the profile, not a conversation opened meanwhile', async () => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const contact = [...(workspace?.contacts.values() ?? [])].find(({ lastName }) => lastName);
  const { open, routes } = renderRoutes({ ContactProfile: Other, EditContactProfile, Chat: Other });
  await open('ContactProfile');
  await open('EditContactProfile', { contactId: contact?.id });
  fireEvent.change(await screen.findByDisplayValue(contact?.lastName ?? ''), { target: { value: 'Lovelace' } });

  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  const alert = alertQueue.getCurrent();
  act(() => alertQueue.answer(alert?.id ?? 0, alert?.buttons[0]));
  await open('Chat');
  await waitFor(() => expect(routes()).toHaveLength(2));
  expect(routes()).toEqual(['Main', 'Chat']);
});
