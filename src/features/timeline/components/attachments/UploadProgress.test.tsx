/*
 * Checks that the upload bar appears and disappears with the progress in the shared store.
 */
import { act, render, screen } from '@testing-library/react';
import { uploadProgress } from '@/features/media/state/uploadProgress';
import { UploadProgress } from './UploadProgress';

test('the progress of a new file shows although the draft has already uploaded the first one', () => {
  // The first id never gets a progress, so the bar has to look past it.
  render(<UploadProgress attachmentIds={['from the draft', 'new']} />);
  // A part of 0.4 is announced as 0.4 * 100 = 40 percent.
  act(() => uploadProgress.set('new', 0.4));
  expect(screen.getByRole('progressbar').getAttribute('aria-valuenow')).toBe('40');
  act(() => uploadProgress.set('new', undefined));
  expect(screen.queryByRole('progressbar')).toBeNull();
});
