import { store, useAppSelector } from '@/core/store/store';
import { write } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';

/** The id of the message being answered in a conversation; '' if there is none. */
export const useMessageToReplyStore = Object.assign(
  (conversationId = '') => useAppSelector((state) => getContent(state, conversationId).replyTo),
  {
    getMessageId: (conversationId: string) => getContent(store.getState(), conversationId).replyTo,
    update: (conversationId: string, replyTo: string) => void store.dispatch(write({ id: conversationId, replyTo })),
  },
);
