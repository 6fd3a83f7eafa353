import { useCallback, useRef, useState } from 'react';
import type { ChatListHandle } from '@/design/lists/chatListHandle';
import type { OpenChatLists } from '@/design/lists/OpenChatLists';

/** Registers a mounted list, so that code elsewhere can scroll it. Pass `register` as its `ref`, and `onReady`. */
export function useListRegistration(lists: OpenChatLists, id: string) {
  const list = useRef<ChatListHandle>(null);
  const [isReady, setIsReady] = useState(false);
  // For a new function React would detach the list and attach it again, and it would no longer count as ready. The
  // compiler does not guarantee a stable one.
  const register = useCallback(
    (handle: ChatListHandle | null) => {
      list.current = handle;
      if (!handle) return;
      lists.add(new Map([[id, handle]]));
      return () => {
        list.current = null;
        setIsReady(false);
        lists.remove(id, handle);
      };
    },
    [lists, id],
  );
  return { list, register, isReady, onReady: () => setIsReady(true) };
}
