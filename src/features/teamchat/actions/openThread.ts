import { openBottomSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { findPlace } from '@/features/composer/state/selectors';

/** Opens the thread of a message. One that is still being sent has none: the screen would open and close at once. */
export function openThread(chatId: string, messageId: string) {
  if (findPlace(store.getState(), messageId)) return;
  openBottomSheet('Thread', { id: chatId, threadId: messageId });
}
