import { useEffect, useLayoutEffect, useRef } from 'react';
import { useCanMarkRead } from '@/core/helpers/useCanMarkRead';
import { store, useAppSelector } from '@/core/store/store';
import { getItemToRead, type Place } from '../state/getItemToRead';
import { readMessage } from '../state/messageActions';

/** Marks a chat or a thread as read while it is visible. `isShown`: whether its messages are on screen yet. */
export function useReadStatusUpdate({ chatId, threadId }: Place, isShown = true) {
  const canMark = useCanMarkRead() && isShown;
  const itemId = useAppSelector((state) => getItemToRead(state, { chatId, threadId }));
  // A failed request makes the item unread again. Remember it, or the request would be repeated forever.
  const tried = useRef(new Set<string>());

  // biome-ignore lint/correctness/useExhaustiveDependencies: tries again when the user returns to the screen
  useLayoutEffect(() => tried.current.clear(), [canMark]);

  useEffect(() => {
    if (!canMark || !itemId || tried.current.has(itemId)) return;
    const { current: ids } = tried;
    ids.add(itemId);
    void store.dispatch(readMessage({ id: itemId, chatId, threadId })).then(({ meta }) => {
      // A load that started earlier can make the item unread again. Then it has to be marked once more.
      if (meta.requestStatus === 'fulfilled') ids.delete(itemId);
    });
  }, [canMark, chatId, threadId, itemId]);
}
