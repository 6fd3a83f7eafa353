/*
 * Checks that emoji counts survive a failed write and are removed at the sign-out.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { logout } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { countEmoji, readEmojiCounts } from './frequentEmoji';

test('a failed write does not keep later picks from being counted, and a sign-out clears the counts', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('The storage is full'));
  // Not awaited, so the second pick queues behind this one, whose write is the one that fails.
  void countEmoji('👍');
  await countEmoji('👀');
  expect(await readEmojiCounts()).toEqual({ '👀': 1 });

  await store.dispatch(logout());
  expect(await readEmojiCounts()).toEqual({});
});
