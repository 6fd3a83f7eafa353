/*
 * Opens the sheet with an address that cannot be downloaded and declines another attempt.
 */
import { waitFor } from '@testing-library/react';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import DownloadProgress from './DownloadProgress';

test('the sheet closes when the user wants no other attempt after a failed download', async () => {
  const { open, routes } = renderRoutes({ DownloadProgress });
  await open('DownloadProgress', { attachment: { id: 'a', absoluteFileUrl: 'nowhere:/a.png' } });
  // Declining leads to `onGivenUp`, which closes the sheet, so only the main screen remains.
  await answerAlert('first');
  await waitFor(() => expect(routes()).toEqual(['Main']));
});
