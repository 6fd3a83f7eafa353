import { useEffect, useEffectEvent, useState } from 'react';
import { getError, NotFoundError } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { store, useAppSelector } from '@/core/store/store';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { loadTimelineTo } from '../actions/loadTimelineTo';
import { getThreads } from '../state/chatActions';
import { getChatMessage } from '../state/selectChats';

type Thread = { chatId: string; threadId: string; staysOpen: boolean };

/** Loads the message into its chat. Answers whether the platform has told where it is, or that it is nowhere. */
async function findParent(chatId: string, threadId: string) {
  // The newest threads come with their messages.
  await store.dispatch(getThreads({ page: 0, keepPage: true }));
  if (getChatMessage(store.getState(), chatId, threadId)) return true;
  try {
    const { data } = await RestApi.teamchat.findMessagePageIndex({ id: chatId, messageId: threadId });
    await loadTimelineTo(chatId, data.page);
    return true;
  } catch (failure) {
    return getError(failure) instanceof NotFoundError;
  }
}

/**
 * The message that a thread hangs on, as its chat holds it. Without it the thread's screen closes, unless it was opened at
 * one of the replies (`staysOpen`).
 */
export function useThreadParent({ chatId, threadId, staysOpen }: Thread) {
  const parent = useAppSelector((state) => getChatMessage(state, chatId, threadId));
  const [isLookedFor, setIsLookedFor] = useState(!parent);
  const leave = useLeaveRoute();

  // A notification can open a thread whose chat is not loaded that far.
  const look = useEffectEvent(async () => {
    if (!parent && (await findParent(chatId, threadId))) setIsLookedFor(false);
  });
  useEffect(() => void look(), []);

  const isGone = !isLookedFor && !parent;
  const close = useEffectEvent(() => leave());
  useEffect(() => {
    if (isGone && !staysOpen) close();
  }, [isGone, staysOpen]);
  return parent;
}
