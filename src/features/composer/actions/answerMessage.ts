import { store } from '@/core/store/store';
import { write } from '../state/composers';

/**
 * The mounted composers of conversations, the latest one last. The same conversation can be open twice: the first message
 * of a new one may have joined it. `goToMessage` switches from a note to a message and focuses the text field.
 */
export const openComposers = new Set<{ conversationId: string; goToMessage: () => void }>();

/** Makes the next message a reply to the given one, and focuses the text field. */
export function answerMessage(conversationId: string, messageId: string) {
  [...openComposers].findLast((one) => one.conversationId === conversationId)?.goToMessage();
  store.dispatch(write({ id: conversationId, replyTo: messageId }));
}
