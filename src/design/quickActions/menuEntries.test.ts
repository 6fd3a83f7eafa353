/*
 * Checks that `toCopyAction` turns a rejected clipboard write into a toast that names the action.
 */
import { waitFor } from '@testing-library/react';
import { Toast } from '../toasts/Toast';
import { toCopyAction } from './menuEntries';

test('a text that the browser refuses to copy is reported', async () => {
  const writeText = () => Promise.reject(new Error('Not allowed'));
  Object.assign(navigator, { clipboard: { writeText } });
  // Passed as `close`, the empty function resolves at once.
  void toCopyAction('Copy message', 'Hi').onPress?.(async () => {});
  await waitFor(() => expect(Toast.getCurrent()?.props?.title).toContain('Copy message'));
});
