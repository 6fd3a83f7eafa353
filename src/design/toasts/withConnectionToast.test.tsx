/*
 * Renders a wrapped screen and a menu above it, and follows which toast is current.
 */
import { act } from '@testing-library/react';
import { goBack } from '@/core/navigation/navigationService';
import { renderRoutes } from '../../../test/renderRoutes';
import { showErrorToast } from './showErrorToast';
import { Toast } from './Toast';
import { withConnectionToast } from './withConnectionToast';

jest.mock('@/platform/network', () => ({
  ...jest.requireActual('@/platform/network'),
  // Both are false, not null: null counts as unknown and would show no connection toast.
  useNetworkState: () => ({ isConnected: false, isInternetReachable: false }),
}));

test('without a connection, the failure of what was pressed in a menu is still told when the menu has closed, and first', async () => {
  const { open } = renderRoutes({ Chat: withConnectionToast(() => null), Menu: () => null });
  await open('Chat');
  expect(Toast.getCurrent()?.type).toBe('noConnection');
  await open('Menu');
  // The error has to be current before the chat regains focus, otherwise the connection toast
  // would replace it.
  await act(async () => {
    showErrorToast('Failed: Delete message');
    goBack();
  });
  expect(Toast.getCurrent()).toMatchObject({ type: 'error', isVisible: true });
  act(Toast.hide);
  expect(Toast.getCurrent()?.type).toBe('noConnection');
});
