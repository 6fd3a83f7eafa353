import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useCanMarkRead } from '@/core/helpers/useCanMarkRead';
import { store, useAppSelector } from '@/core/store/store';
import { getItemToRead } from '../state/getItemToRead';
import { readMessage } from '../state/messageActions';
import type { Place } from '../state/types';

/** Marks a chat or a thread as read while it is visible. `isShown`: whether its newest messages are on screen yet. */
export function useReadStatusUpdate({ chatId, threadId }: Place, isShown = true) {
  const canMark = useCanMarkRead() && isShown;
  const itemId = useAppSelector((state) => getItemToRead(state, { chatId, threadId }));
  // A failed request makes the item unread again. Remember it, or the request would be repeated forever.
  const tried = useRef(new Set<string>());
  const [repeats, setRepeats] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: tries again when the user returns to the screen
  useLayoutEffect(() => tried.current.clear(), [canMark]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `repeats` is a reason to mark the same item again
  useEffect(() => {
    if (!canMark || !itemId || tried.current.has(itemId)) return;
    const { current: ids } = tried;
    ids.add(itemId);
    void store.dispatch(readMessage({ id: itemId, chatId, threadId })).then(({ meta }) => {
      if (meta.requestStatus !== 'fulfilled') return;
      ids.delete(itemId);
      // A load that started earlier can bring unread items during the request or after it. Then mark them once more.
      if (getItemToRead(store.getState(), { chatId, threadId })) setRepeats((count) => count + 1);
    });
  }, [canMark, chatId, threadId, itemId, repeats]);
}
