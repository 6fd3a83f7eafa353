/*
 * Ticks a photo, opens the photo picker and answers it late, to see that the sheet waits and then
 * hands over both files. The photos and the picker are faked, so the test decides when the picked
 * file arrives.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { openPhotoPicker } from '@/platform/photoPicker';
import type { PickedAsset } from '@/platform/pickers.types';
import { renderRoutes } from '../../../../test/renderRoutes';
import SelectAttachmentsSheet from './SelectAttachmentsSheet';

jest.mock('@/platform/newestPhotos', () => ({
  requestPhotos: async () => true,
  maySeePhotos: async () => true,
  getNewestPhotos: async () => [{ uri: 'blob:1', filename: 'ticked.png', extension: 'png' }],
}));
jest.mock('@/platform/photoPicker', () => ({ openPhotoPicker: jest.fn() }));

test('the sheet stays open until picked files are ready, since iOS prepares them only after it has closed its picker', async () => {
  let answer = (_files: PickedAsset[]) => {};
  jest.mocked(openPhotoPicker).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const onSelect = jest.fn();
  await renderRoutes({ SelectAttachmentsSheet }).open('SelectAttachmentsSheet', { onSelect });
  fireEvent.click(await screen.findByRole('checkbox', { name: 'ticked.png' }));
  fireEvent.click(screen.getByText('Show library'));
  // During the wait a progress indicator with the same name takes the place of the button, so
  // nobody can attach the files without the late one.
  expect(screen.queryByRole('button', { name: 'Attach 1 element' })).toBeNull();
  screen.getByRole('progressbar', { name: 'Attach 1 element' });
  // Pressing another source during the wait must not spoil the result.
  fireEvent.click(screen.getByText('Upload file'));

  await act(async () => answer([{ path: 'blob:2', filename: 'late.mp4' }]));
  fireEvent.click(screen.getByText('Attach 2 elements'));
  // The ticked photo comes first, then the picked file.
  expect(onSelect.mock.lastCall?.[0]).toMatchObject([{ name: 'ticked.png' }, { name: 'late.mp4' }]);
});
