import { useState } from 'react';
import { useMap } from '../shared/useMap';

/**
 * Where the "new" divider stands: over the oldest of the first unread entries, from then on without moving. Beside it,
 * the ids that have been seen since. `unread`: newest first.
 */
export function useLastUnreadMessageId(unread: readonly string[]) {
  const [id, setId] = useState<string>();
  const [seen, { set, reset }] = useMap<string, true>();
  const oldest = unread.at(-1);
  if (id === undefined && oldest !== undefined) setId(oldest);

  const markAsRead = (entryId: string) => {
    if (!seen.has(entryId)) set(entryId, true);
  };
  return { id, read: [...seen.keys()], markAsRead, reset };
}
