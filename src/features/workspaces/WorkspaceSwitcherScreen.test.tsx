/*
 * Checks that a double press on a workspace selects it once and closes no more than one screen.
 * The hooks for workspaces and invitations are mocked, so nothing is loaded.
 */
import { screen } from '@testing-library/react';
import '@/app/slices';
import { pressTwice } from '../../../test/pressTwice';
import { renderRoutes } from '../../../test/renderRoutes';
import WorkspaceSwitcherScreen from './WorkspaceSwitcherScreen';

jest.mock('@/core/session/useWorkspaces', () => ({
  useWorkspaces: () => ({ workspaces: [{ workspaceId: 'w2', name: 'Harbour' }], refetch: jest.fn() }),
}));
jest.mock('./useInvitations', () => ({ useInvitations: () => ({ invitations: [] }) }));

/**
 * Lies beneath the switcher. A second close would take this screen away too, and the last
 * expectation would fail.
 */
const Profile = () => null;

test('two quick presses change the workspace once and close only the switcher', async () => {
  const onSelect = jest.fn();
  const { open, routes } = renderRoutes({ Profile, Switcher: WorkspaceSwitcherScreen });
  await open('Profile');
  await open('Switcher', { activeWorkspaceId: 'w1', onSelect });
  const row = await screen.findByRole('radio', { name: /Harbour/ });
  await pressTwice(row);
  expect(onSelect).toHaveBeenCalledTimes(1);
  expect(routes()).toEqual(['Main', 'Profile']);
});
