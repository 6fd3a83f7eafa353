import AsyncStorage from '@react-native-async-storage/async-storage';
import { logout } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { countEmoji, readEmojiCounts } from './frequentEmoji';

test('after a failed write, picks are counted again, and a sign-out clears them', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('The storage is full'));
  void countEmoji('👍');
  await countEmoji('👀');
  expect(await readEmojiCounts()).toEqual({ '👀': 1 });

  await store.dispatch(logout());
  expect(await readEmojiCounts()).toEqual({});
});
