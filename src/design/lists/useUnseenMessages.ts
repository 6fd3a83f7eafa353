import { useEffect, useState } from 'react';
import { getPassed } from './getPassed';
import { useLastUnreadMessageId } from './useLastUnreadMessageId';

type Messages = {
  /** The keys of all rows, newest first. */
  keys: readonly string[];
  /** The ids of unread messages, newest first. */
  unread: readonly string[];
  /** The keys of the visible rows. */
  visible: readonly string[];
  /** Whether the list is far from its newest end. */
  isFar: boolean;
};

/**
 * Returns where the unread part of a chat begins and how many unread messages are below the visible part. The platform
 * counts all messages as read when the chat is opened, so only the app knows which ones the user has seen.
 */
export function useUnseenMessages({ keys, unread, visible, isFar }: Messages) {
  const { id: firstUnreadId, read, markAsRead } = useLastUnreadMessageId(unread);
  const [arrived, setArrived] = useState<readonly string[]>([]);
  const fresh = unread.filter((id) => !arrived.includes(id));
  if (fresh.length > 0) setArrived([...arrived, ...fresh]);

  const unseen = arrived.filter((id) => !read.includes(id));
  useEffect(() => {
    for (const id of isFar ? getPassed(keys, unseen, visible) : unseen) markAsRead(id);
  });
  return { firstUnreadId, unseenCount: unseen.length };
}
