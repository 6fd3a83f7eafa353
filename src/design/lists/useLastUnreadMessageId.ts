import { useState } from 'react';
import { useMap } from '../shared/useMap';

/**
 * Returns `id`, the entry above which the "new" divider is shown. That is the oldest of the first unread entries, and
 * it does not change afterwards. `read` contains the ids that were seen since then. `unread`: newest first.
 */
export function useLastUnreadMessageId(unread: readonly string[]) {
  const [id, setId] = useState<string>();
  const [seen, { set }] = useMap<string, true>();
  const oldest = unread.at(-1);
  if (id === undefined && oldest !== undefined) setId(oldest);

  const markAsRead = (entryId: string) => {
    if (!seen.has(entryId)) set(entryId, true);
  };
  return { id, read: [...seen.keys()], markAsRead };
}
