import { useEffect } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { setUnreadList } from '@/core/session/unreadLists';
import type { UnreadChatEntry } from '@/model/teamChat';

type Seen = {
  chatId?: string;
  threadId?: string;
  isThreadMessage?: boolean;
  isUnread?: boolean;
  isVisible?: boolean;
  withReadStatusUpdates?: boolean;
};

/** Takes the chat or the thread off the workspace's unread marks as soon as an unread message of it comes into view. */
export function useSeenMark({ chatId, threadId, isThreadMessage, withReadStatusUpdates = true, ...message }: Seen) {
  const apiClient = useWorkspaceApiClient();
  const isSeen = Boolean(message.isUnread && message.isVisible && withReadStatusUpdates);

  useEffect(() => {
    if (!isSeen) return;
    // Whoever reads a thread has not read what else is new in its chat.
    const isRead = (entry: UnreadChatEntry) =>
      entry.type === 'THREAD' ? entry.threadId === threadId : !isThreadMessage && entry.chatId === chatId;
    setUnreadList(apiClient, undefined, (list) => list?.filter((entry) => !isRead(entry)));
  }, [apiClient, chatId, isSeen, isThreadMessage, threadId]);
}
