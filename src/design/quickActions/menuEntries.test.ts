import { waitFor } from '@testing-library/react';
import { Toast } from '../toasts/Toast';
import { toCopyAction } from './menuEntries';

jest.mock('expo-clipboard', () => ({ setStringAsync: () => Promise.reject(new Error('Too long')) }));

test('a text that the phone refuses to copy is reported', async () => {
  void toCopyAction('Copy message', 'Hi').onPress?.(async () => {});
  await waitFor(() => expect(Toast.getCurrent()?.props?.title).toContain('Copy message'));
});
