/*
 * Drives the selection hook through one sequence of toggles, in which each step builds on the
 * selection left by the one before. The toast is read from the shared `Toast` object.
 */
import { act, renderHook } from '@testing-library/react';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { useAttachmentSelection } from './useAttachmentSelection';

const photo = (uri: string, fileSize?: number, extension?: string) => ({ uri, filename: uri, fileSize, extension });

test('photos that are too large or of an unknown type are not added; only removing the last one is applied at once', () => {
  const commit = jest.fn();
  const added = [{ id: 'added', name: 'added', uri: 'added', type: 'image/png' }];
  const { result } = renderHook(() => useAttachmentSelection(added, commit));
  const toggle = (...values: Parameters<typeof photo>) => act(() => result.current.toggle(photo(...values)));
  const getIds = () => result.current.selection.map(({ id }) => id);

  toggle('large', 50_000_001, 'jpg');
  // Nothing has changed yet, so the toast sits at the lower offset.
  expect(Toast.getCurrent()).toMatchObject({ type: ToastType.selectAttachmentsLimit, bottomOffset: 230 });
  toggle('unknown', 1);
  toggle('one', 30_000_000, 'JPG');
  toggle('unmeasured', undefined, 'png');
  // As large as "one", which was accepted: here it is the sum of 60 million that is refused.
  toggle('two', 30_000_000, 'png');
  expect(Toast.getCurrent()).toMatchObject({ bottomOffset: 300 });
  expect(getIds()).toEqual(['added', 'one', 'unmeasured']);

  toggle('added', 1, 'png');
  toggle('one', 30_000_000, 'JPG');
  expect(getIds()).toEqual(['unmeasured']);
  expect(commit).not.toHaveBeenCalled();
  // Removing the last photo also empties the committed list, so no change remains to save.
  toggle('unmeasured', undefined, 'png');
  expect(result.current.isChanged).toBe(false);
  expect(commit).toHaveBeenCalledWith([]);
  Toast.hide();
});
