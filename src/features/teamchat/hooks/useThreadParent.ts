import { useEffect, useEffectEvent, useState } from 'react';
import { store, useAppSelector } from '@/core/store/store';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { getThreads } from '../state/chatActions';
import { getChatMessage } from '../state/selectChats';

type Thread = { chatId: string; threadId: string; staysOpen: boolean };

/**
 * The message that a thread hangs on, as its chat holds it. Without it the thread's screen closes, unless it was opened at
 * one of the replies (`staysOpen`).
 */
export function useThreadParent({ chatId, threadId, staysOpen }: Thread) {
  const parent = useAppSelector((state) => getChatMessage(state, chatId, threadId));
  const [isLookedFor, setIsLookedFor] = useState(!parent);
  const leave = useLeaveRoute();

  // A notification can open a thread whose chat is not loaded that far. The newest threads come with their messages.
  const look = useEffectEvent(async () => {
    if (!parent) await store.dispatch(getThreads({ page: 0 }));
    setIsLookedFor(false);
  });
  useEffect(() => void look(), []);

  const isGone = !isLookedFor && (!parent || parent.type === 'DELETED');
  const close = useEffectEvent(() => leave());
  useEffect(() => {
    if (isGone && !staysOpen) close();
  }, [isGone, staysOpen]);
  return parent;
}
