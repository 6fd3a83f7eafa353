import { useAppSelector } from '@/core/store/store';
import { getChatMessage } from '../state/selectors';
import { useMessageToReplyStore } from '../state/useMessageToReplyStore';

const { update } = useMessageToReplyStore;

/** The message that the next answer in the conversation replies to. */
export function useMessageToReply(conversationId: string) {
  const messageId = useMessageToReplyStore(conversationId);
  const entry = useAppSelector((state) => getChatMessage(state, conversationId, messageId));
  const message = entry && 'payload' in entry ? entry : undefined;
  return { message, update, remove: () => update(conversationId, '') };
}
