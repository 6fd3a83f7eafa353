import { store } from '@/core/store/store';
import { write } from '../state/composers';

/** By conversation: brings whoever writes there to the message to the customer. */
export const openComposers = new Map<string, () => void>();

/** The next message answers that one, and can be written at once. */
export function answerMessage(conversationId: string, messageId: string) {
  openComposers.get(conversationId)?.();
  store.dispatch(write({ id: conversationId, replyTo: messageId }));
}
