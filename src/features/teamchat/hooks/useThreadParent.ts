import { useEffect, useEffectEvent, useState } from 'react';
import { isLost } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { keepTrying } from '@/core/helpers/keepTrying';
import { store, useAppSelector } from '@/core/store/store';
import { getEra } from '@/core/store/thunks';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { composerMoved } from '@/features/composer/state/composers';
import { loadTimelineTo } from '../actions/loadTimelineTo';
import { getThreads } from '../state/chatActions';
import { getChatMessage } from '../state/selectChats';

type Thread = { chatId: string; threadId: string; staysOpen: boolean };

/** Loads the first message of a thread. Returns false if it is not loaded but may still exist. */
async function findParent(chatId: string, threadId: string) {
  const isLoaded = () => getChatMessage(store.getState(), chatId, threadId) !== undefined;
  // The list of the newest threads contains their first messages.
  await store.dispatch(getThreads({ page: 0, keepPage: true }));
  if (isLoaded()) return true;
  try {
    const { data } = await RestApi.teamchat.findMessagePageIndex({ id: chatId, messageId: threadId });
    await loadTimelineTo(chatId, data.page);
    // New messages can have moved it to the next page meanwhile.
    return isLoaded();
  } catch (failure) {
    return isLost(failure);
  }
}

/**
 * The first message of a thread. If it does not exist any more the thread's screen closes, unless it was opened to show
 * one of the replies (`staysOpen`).
 */
export function useThreadParent({ chatId, threadId, staysOpen }: Thread) {
  const parent = useAppSelector((state) => getChatMessage(state, chatId, threadId));
  const [isLookedFor, setIsLookedFor] = useState(!parent);
  const [era] = useState(getEra);
  const leave = useLeaveRoute();

  // A notification can open an old thread whose first message is not loaded yet.
  const loadParent = useEffectEvent(async () => {
    const isSettled = !!parent || (await findParent(chatId, threadId));
    if (isSettled) setIsLookedFor(false);
    return isSettled;
  });
  useEffect(() => {
    let isOpen = true;
    void keepTrying(
      () => loadParent(),
      () => isOpen,
    );
    return () => {
      isOpen = false;
    };
  }, []);

  const isGone = !isLookedFor && !parent;
  const close = useEffectEvent(() => {
    // A change of the workspace also removes the message from the store, but the thread still exists.
    if (getEra() !== era) return;
    // Nobody can open the thread again, so keep the typed reply in the composer of the chat.
    store.dispatch(composerMoved({ from: threadId, to: chatId }));
    leave();
  });
  useEffect(() => {
    if (isGone && !staysOpen) close();
  }, [isGone, staysOpen]);
  return parent;
}
