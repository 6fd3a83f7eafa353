/*
 * Presses the help button and reads the recorded link calls to see which address was opened.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { getRecordedCalls } from '@/platform/recordedCalls';
import { settings } from '@/platform/settings';
import { renderRoutes } from '../../../test/renderRoutes';
import NotificationsPermissions from './NotificationsPermissions';

test('"I need help" opens the web application where there is no support chat', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  await renderRoutes({ NotificationsPermissions }).open('NotificationsPermissions');
  fireEvent.click(screen.getByRole('button', { name: 'I need help' }));
  // The handler awaits `dismiss` before it opens anything, so the call is recorded only after the
  // click has returned.
  await waitFor(() => expect(getRecordedCalls('links')).toMatchObject([{ args: [settings.WEB_APP_URL] }]));
});
