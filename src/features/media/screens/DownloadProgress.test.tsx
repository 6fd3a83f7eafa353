import { act, waitFor } from '@testing-library/react';
import { alertQueue } from '@/platform/alert';
import { renderRoutes } from '../../../../test/renderRoutes';
import DownloadProgress from './DownloadProgress';

test('the sheet closes when the user wants no other attempt after a failed download', async () => {
  const { open, routes } = renderRoutes({ DownloadProgress });
  await open('DownloadProgress', { attachment: { id: 'a', absoluteFileUrl: 'nowhere:/a.png' } });
  const alert = await waitFor(() => alertQueue.getCurrent() ?? Promise.reject(new Error('There is no alert')));
  act(() => alertQueue.answer(alert.id, alert.buttons[0]));
  await waitFor(() => expect(routes()).toEqual(['Main']));
});
