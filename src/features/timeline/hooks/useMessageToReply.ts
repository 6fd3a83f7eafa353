import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store/store';
import type { Draft } from '@/model/draft';
import { getChatMessage } from '../state/selectors';
import { useMessageToReplyStore } from '../state/useMessageToReplyStore';

const { update } = useMessageToReplyStore;

/** The message that the next answer in the conversation replies to. `draft`: what the platform has kept of it. */
export function useMessageToReply(conversationId: string, draft?: Draft | null) {
  const messageId = useMessageToReplyStore(conversationId);
  const entry = useAppSelector((state) => getChatMessage(state, conversationId, messageId));
  const message = entry && 'payload' in entry ? entry : undefined;

  const isRestored = useRef(false);
  const replyTo = draft && 'replyTo' in draft ? draft.replyTo : undefined;
  useEffect(() => {
    if (!replyTo || isRestored.current) return;
    isRestored.current = true;
    update(conversationId, replyTo);
  }, [conversationId, replyTo]);

  return { message, update, remove: () => update(conversationId, '') };
}
