/*
 * Checks that a failed read is told apart from a refusal: the permission is granted, then reading
 * throws.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { Logger } from '@/core/helpers/Logger';
import { useUserGallery } from './useUserGallery';

jest.mock('@/platform/newestPhotos', () => ({
  requestPhotos: async () => true,
  getNewestPhotos: async () => {
    throw new Error('The library is damaged');
  },
}));

test('photos that cannot be read do not count as a refused permission', async () => {
  const warn = jest.spyOn(Logger, 'warn').mockImplementation();
  const { result } = renderHook(useUserGallery);
  // The warning is logged after the permission is set, so both states are final here.
  await waitFor(() => expect(warn).toHaveBeenCalled());
  expect(result.current).toMatchObject({ photos: [], isPermissionGranted: true });
});
