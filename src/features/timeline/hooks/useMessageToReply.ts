/*
 * Follows the reply target from the composer's state to its entry in the timeline's state, and
 * clears it by writing an empty id.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { write } from '@/features/composer/state/composers';
import { getContent } from '@/features/composer/state/selectors';
import { isChatMessage } from '../logic/isChatMessage';
import { getChatMessage } from '../state/selectors';

/** The message being answered in this conversation. */
export function useMessageToReply(conversationId: string) {
  const dispatch = useAppDispatch();
  const messageId = useAppSelector((state) => getContent(state, conversationId).replyTo);
  const entry = useAppSelector((state) => getChatMessage(state, conversationId, messageId));
  // An entry that `isChatMessage` rejects gives undefined, while its id stays stored.
  return {
    message: isChatMessage(entry) ? entry : undefined,
    remove: () => void dispatch(write({ id: conversationId, replyTo: '' })),
  };
}
