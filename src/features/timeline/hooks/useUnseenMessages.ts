import { useEffect, useState } from 'react';
import { useLastUnreadMessageId } from '@/design/lists/useLastUnreadMessageId';
import { getPassed } from '../logic/getPassed';
import type { DisplayList } from '../logic/toDisplayList';

/**
 * Where the unread part of a conversation begins, and how many messages wait below the part in view. The platform is
 * told at once that they are read: whether they were seen is known only here. `isFar`: from the newest one.
 */
export function useUnseenMessages({ messages, unread }: DisplayList, visible: readonly string[], isFar: boolean) {
  const { id: firstUnreadId, read, markAsRead, reset } = useLastUnreadMessageId(unread);
  const [arrived, setArrived] = useState<readonly string[]>([]);
  const fresh = unread.filter((id) => !arrived.includes(id));
  if (fresh.length > 0) setArrived([...arrived, ...fresh]);

  const unseen = arrived.filter((id) => !read.includes(id));
  useEffect(() => {
    for (const id of isFar ? getPassed(messages, unseen, visible) : unseen) markAsRead(id);
  });
  return { firstUnreadId, unseenCount: unseen.length, reset };
}
