import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { AppStateTypes, useAppState } from '@/core/helpers/useAppState';
import { store } from '@/core/store/store';
import { useNetworkState } from '@/platform/network';
import { readMessage } from '../state/messageActions';

type Place = { chatId: string; threadId?: string };

/** Marks a chat or a thread read while somebody looks at it. */
export function useReadStatusUpdate({ chatId, threadId }: Place, newestUnreadId?: string) {
  const isFocused = useIsFocused();
  const isActive = useAppState() === AppStateTypes.ACTIVE;
  const { isConnected } = useNetworkState();
  const canMark = isFocused && isActive && isConnected !== false;
  // A mark that fails makes the item unread again: without this it would be tried for ever.
  const tried = useRef(new Set<string>());

  // biome-ignore lint/correctness/useExhaustiveDependencies: each return gives what has failed another chance
  useLayoutEffect(() => tried.current.clear(), [canMark]);

  useEffect(() => {
    if (!canMark || !newestUnreadId || tried.current.has(newestUnreadId)) return;
    const { current: ids } = tried;
    ids.add(newestUnreadId);
    const variant = threadId ? 'thread' : 'chat';
    void store.dispatch(readMessage({ id: newestUnreadId, chatId, threadId, variant })).then(({ meta }) => {
      // An answer that was under way may show it unread once more; that deserves another mark.
      if (meta.requestStatus === 'fulfilled') ids.delete(newestUnreadId);
    });
  }, [canMark, chatId, threadId, newestUnreadId]);
}
