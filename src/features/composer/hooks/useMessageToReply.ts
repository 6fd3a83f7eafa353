import { useState } from 'react';
import { store, useAppSelector } from '@/core/store/store';
import { isChatMessage } from '@/features/timeline/logic/isChatMessage';
import { getChatMessage } from '@/features/timeline/state/selectors';
import { write } from '../state/composers';
import { getContent } from '../state/selectors';

/** The message being answered in this conversation. */
export function useMessageToReply(conversationId: string) {
  const messageId = useAppSelector((state) => getContent(state, conversationId).replyTo);
  const entry = useAppSelector((state) => getChatMessage(state, conversationId, messageId));
  // A jump to another place in the timeline removes the message from the store. It is still answered, so keep showing it:
  // otherwise the next text would become a reply without the user knowing.
  const [latest, setLatest] = useState(entry);
  if (entry && entry !== latest) setLatest(entry);
  return {
    message: isChatMessage(latest) && latest.id === messageId ? latest : undefined,
    remove: () => void store.dispatch(write({ id: conversationId, replyTo: '' })),
  };
}
