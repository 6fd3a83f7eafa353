import { store } from '@/core/store/store';
import { clearChat } from '../state/chat';
import { getChatParams, setChatParams } from './chatRoute';

/** Leaves the older page at which the conversation was opened: its screen then loads the newest entries. */
export function exitSearch(conversationId: string) {
  const { isFromSearch, page = 0 } = getChatParams(conversationId) ?? {};
  if (!isFromSearch || page <= 0) return;
  store.dispatch(clearChat(conversationId));
  setChatParams(conversationId, { page: 0, messageId: undefined, attachmentId: undefined, isFromSearch: false });
}
