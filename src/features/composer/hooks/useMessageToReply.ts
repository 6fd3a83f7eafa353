import { store, useAppSelector } from '@/core/store/store';
import { isChatMessage } from '@/features/timeline/logic/isChatMessage';
import { getChatMessage } from '@/features/timeline/state/selectors';
import { write } from '../state/composers';
import { getContent } from '../state/selectors';

/** The message being answered in this conversation. */
export function useMessageToReply(conversationId: string) {
  const messageId = useAppSelector((state) => getContent(state, conversationId).replyTo);
  const entry = useAppSelector((state) => getChatMessage(state, conversationId, messageId));
  return {
    message: isChatMessage(entry) ? entry : undefined,
    remove: () => void store.dispatch(write({ id: conversationId, replyTo: '' })),
  };
}
