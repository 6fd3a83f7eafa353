import { store } from '@/core/store/store';
import { clearChat } from '../state/chat';
import { getChatParams, setChatParams } from './chatRoute';

/** If a search has opened an older page of the conversation, returns to the newest entries. */
export function exitSearch(conversationId: string) {
  const { isFromSearch, page = 0 } = getChatParams(conversationId) ?? {};
  if (!isFromSearch || page <= 0) return;
  store.dispatch(clearChat(conversationId));
  setChatParams(conversationId, { page: 0, messageId: undefined, attachmentId: undefined, isFromSearch: false });
}
