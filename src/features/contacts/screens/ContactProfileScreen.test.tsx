import { fireEvent, screen } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import '@/features/inbox/state/inbox';
import { i18n } from '@/i18n/i18n';
import '@/features/workflows/state/workflows';
import { renderRoutes } from '../../../../test/renderRoutes';
import ContactProfile from './ContactProfileScreen';

beginWithPlatform();
beforeAll(() => i18n.changeLocale('en'));

test('a contact that could not be loaded does not look like one without lists, and can be loaded again', async () => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const contact = [...(workspace?.contacts.values() ?? [])].find(({ listIds }) => listIds.length > 0);
  const list = workspace?.contactLists.get(contact?.listIds[0] ?? '');
  platform.control.fault({ request: 'GET */contacts/*', status: 500, times: 9 });

  await renderRoutes({ ContactProfile }).open('ContactProfile', { contactId: contact?.id });
  await screen.findByRole('alert');
  expect(screen.queryByText('Part of these contact lists')).toBeNull();
  platform.control.clearFaults();
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText(list?.name ?? '');
});

test('screen readers read the pinned attributes', async () => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const contact = [...(workspace?.contacts.values() ?? [])].find(({ lastName }) => lastName);
  await renderRoutes({ ContactProfile }).open('ContactProfile', { contactId: contact?.id });
  await screen.findByRole('button', { name: new RegExp(contact?.lastName ?? 'no name') });
});
