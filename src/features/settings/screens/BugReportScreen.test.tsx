/*
 * Checks that the form offers no button for sending while a picked video is pending. The picker is
 * mocked with a promise that the test resolves by hand, so both states can be looked at in turn.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { beginWithPlatform } from '@/core/api/testing/platform';
import { openPhotoPicker } from '@/platform/photoPicker';
import type { PickedAsset } from '@/platform/pickers.types';
import { renderRoutes } from '../../../../test/renderRoutes';
import BugReport from './BugReportScreen';

jest.mock('@/platform/photoPicker');

beginWithPlatform();

test('a report cannot be sent while a chosen video is still being prepared', async () => {
  const picker = Promise.withResolvers<PickedAsset[]>();
  jest.mocked(openPhotoPicker).mockReturnValue(picker.promise);
  await renderRoutes({ BugReport }).open('BugReport');
  fireEvent.click(await screen.findByRole('button', { name: 'Upload' }));
  // The button is looked up by its label, which is gone while it shows that it is loading.
  expect(screen.queryByRole('button', { name: 'Report a bug' })).toBeNull();

  // The update of the state after the promise has to happen within act. The lookup that follows is
  // the assertion: getByRole throws if the button is not back.
  await act(async () => picker.resolve([{ filename: 'fault.mp4', path: 'data:,', mime: 'video/mp4' }]));
  screen.getByRole('button', { name: 'Report a bug' });
});
