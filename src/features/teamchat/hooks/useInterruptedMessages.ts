/*
 * Once the chat or thread has loaded, passes the texts and creation times of its stored messages
 * to `restoreInterrupted`, under the id of the place's composer. With a `threadId`, both the
 * loaded flag and the messages come from the thread, otherwise from the chat.
 */
import { useEffect } from 'react';
import { store, useAppSelector } from '@/core/store/store';
import { restoreInterrupted } from '@/features/timeline/actions/interruptedSends';
import { getComposerId, type Place } from '../actions/sendUnsentChatMessage';
import { getChatHelpers, getChatMessages } from '../state/selectChats';
import { getThreadHelpers, getThreadMessages } from '../state/selectThread';

/** Gives the composer back what the last run of the app did not get sent. */
export function useInterruptedMessages({ chatId, threadId }: Place) {
  const { isLoaded } = useAppSelector((state) =>
    threadId ? getThreadHelpers(state, threadId) : getChatHelpers(state, chatId),
  );
  useEffect(() => {
    if (!isLoaded) return;
    // Read here and not through a selector, so a new message does not run the effect again.
    const state = store.getState();
    const items = threadId ? getThreadMessages(state, threadId) : getChatMessages(state, chatId);
    const sent = items.map(({ text, createdAt }) => ({ text, time: createdAt }));
    restoreInterrupted(getComposerId({ chatId, threadId }), sent);
  }, [chatId, threadId, isLoaded]);
}
