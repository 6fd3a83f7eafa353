import { store } from '@/core/store/store';
import { getIsConversationTemporary } from '@/features/inbox/state/selectors';
import { getChatParams } from './chatRoute';

/** Whether the platform does not know the conversation yet: it has only just begun on this phone. */
export function isShouldNotFetchConversationDetails(conversationId?: string): boolean {
  if (!conversationId) return true;
  return (
    getIsConversationTemporary(store.getState(), conversationId) ||
    (getChatParams(conversationId)?.isFromCreateConversation ?? false)
  );
}
