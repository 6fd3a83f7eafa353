import { act, screen } from '@testing-library/react';
import '@/app/slices';
import { createApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { WorkspaceApiClientContext } from '@/core/api/query/ApiClientContext';
import { renderRoutes } from '../../../test/renderRoutes';
import WorkspaceSwitcherScreen from './WorkspaceSwitcherScreen';

jest.mock('@/core/session/useWorkspaces', () => ({
  useWorkspaces: () => ({ workspaces: [{ workspaceId: 'w2', name: 'Harbour' }], refetch: jest.fn() }),
}));
jest.mock('./useInvitations', () => ({ useInvitations: () => ({ invitations: [] }) }));

const client = getWorkspaceScopedApiClient(createApiClient(''), 'w1');
const Switcher = () => (
  <WorkspaceApiClientContext value={client}>
    <WorkspaceSwitcherScreen />
  </WorkspaceApiClientContext>
);
const Profile = () => null;

test('two quick presses change the workspace once and close only the switcher', async () => {
  const onSelect = jest.fn();
  const { open, routes } = renderRoutes({ Profile, Switcher });
  await open('Profile');
  await open('Switcher', { activeWorkspaceId: 'w1', onSelect });
  const row = await screen.findByRole('radio', { name: /Harbour/ });
  // Both before the app has drawn the outcome of the first one.
  await act(async () => {
    row.click();
    row.click();
  });
  expect(onSelect).toHaveBeenCalledTimes(1);
  expect(routes()).toEqual(['Main', 'Profile']);
});
