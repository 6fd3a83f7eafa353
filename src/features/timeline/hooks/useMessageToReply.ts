import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { write } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';
import { getChatMessage } from '../state/selectors';

/** The message being answered in this conversation. */
export function useMessageToReply(conversationId: string) {
  const dispatch = useAppDispatch();
  const messageId = useAppSelector((state) => getContent(state, conversationId).replyTo);
  const entry = useAppSelector((state) => getChatMessage(state, conversationId, messageId));
  const message = entry && 'payload' in entry ? entry : undefined;
  return { message, remove: () => void dispatch(write({ id: conversationId, replyTo: '' })) };
}
