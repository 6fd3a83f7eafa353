import { store, useAppSelector } from '@/core/store/store';
import { getContent, write } from '@/features/composer/state/composers';

/** Which message the next answer in a conversation replies to: its id, "" for none. */
export const useMessageToReplyStore = Object.assign(
  (conversationId = '') => useAppSelector((state) => getContent(state, conversationId).replyTo),
  {
    getMessageId: (conversationId: string) => getContent(store.getState(), conversationId).replyTo,
    update: (conversationId: string, replyTo: string) => void store.dispatch(write({ id: conversationId, replyTo })),
  },
);
