import { useAppSelector } from '@/core/store/store';
import { getChatMessage } from '../state/selectors';
import { useMessageToReplyStore } from '../state/useMessageToReplyStore';

const { update } = useMessageToReplyStore;

/** The message being answered in this conversation. */
export function useMessageToReply(conversationId: string) {
  const messageId = useMessageToReplyStore(conversationId);
  const entry = useAppSelector((state) => getChatMessage(state, conversationId, messageId));
  const message = entry && 'payload' in entry ? entry : undefined;
  return { message, update, remove: () => update(conversationId, '') };
}
