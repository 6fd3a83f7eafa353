import { store } from '@/core/store/store';
import { write } from '../state/composers';

/**
 * For each conversation with an open composer, the function that switches it from a note to a message and focuses it.
 */
export const openComposers = new Map<string, () => void>();

/** Makes the next message a reply to the given one, and focuses the text field. */
export function answerMessage(conversationId: string, messageId: string) {
  openComposers.get(conversationId)?.();
  store.dispatch(write({ id: conversationId, replyTo: messageId }));
}
