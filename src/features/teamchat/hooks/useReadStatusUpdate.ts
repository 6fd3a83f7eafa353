import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { AppStateTypes, useAppState } from '@/core/helpers/useAppState';
import { store } from '@/core/store/store';
import { useNetworkState } from '@/platform/network';
import { readMessage } from '../state/messageActions';

type Place = { chatId: string; threadId?: string };

/** Marks the messages of a chat or a thread as read while it is visible. */
export function useReadStatusUpdate({ chatId, threadId }: Place, newestUnreadId?: string) {
  const isFocused = useIsFocused();
  const isActive = useAppState() === AppStateTypes.ACTIVE;
  const { isConnected } = useNetworkState();
  const canMark = isFocused && isActive && isConnected !== false;
  // A failed request makes the item unread again. Remember it, or the request would be repeated forever.
  const tried = useRef(new Set<string>());

  // biome-ignore lint/correctness/useExhaustiveDependencies: tries again when the user returns to the screen
  useLayoutEffect(() => tried.current.clear(), [canMark]);

  useEffect(() => {
    if (!canMark || !newestUnreadId || tried.current.has(newestUnreadId)) return;
    const { current: ids } = tried;
    ids.add(newestUnreadId);
    const variant = threadId ? 'thread' : 'chat';
    void store.dispatch(readMessage({ id: newestUnreadId, chatId, threadId, variant })).then(({ meta }) => {
      // A load that started earlier can make the item unread again. Then it has to be marked once more.
      if (meta.requestStatus === 'fulfilled') ids.delete(newestUnreadId);
    });
  }, [canMark, chatId, threadId, newestUnreadId]);
}
