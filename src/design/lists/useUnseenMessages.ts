import { useEffect, useState } from 'react';
import { getPassed } from './getPassed';
import { useLastUnreadMessageId } from './useLastUnreadMessageId';

type Messages = {
  /** Of all rows, newest first. */
  keys: readonly string[];
  /** Newest first. */
  unread: readonly string[];
  /** Keys of the rows in view. */
  visible: readonly string[];
  /** From the newest one. */
  isFar: boolean;
};

/**
 * Where the unread part of a chat begins, and how many messages wait below the part in view. The platform is told at
 * once that they are read: whether they were seen is known only here.
 */
export function useUnseenMessages({ keys, unread, visible, isFar }: Messages) {
  const { id: firstUnreadId, read, markAsRead, reset } = useLastUnreadMessageId(unread);
  const [arrived, setArrived] = useState<readonly string[]>([]);
  const fresh = unread.filter((id) => !arrived.includes(id));
  if (fresh.length > 0) setArrived([...arrived, ...fresh]);

  const unseen = arrived.filter((id) => !read.includes(id));
  useEffect(() => {
    for (const id of isFar ? getPassed(keys, unseen, visible) : unseen) markAsRead(id);
  });
  return { firstUnreadId, unseenCount: unseen.length, reset };
}
