import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { resendMessage } from '../state/actions';
import { getChatMessage } from '../state/selectors';

/** Sends a failed message again. If it fails again the timeline shows that. */
export async function resendFailedMessage(conversationId: string, messageId: string) {
  const entry = getChatMessage(store.getState(), conversationId, messageId);
  // After a second press the message is being sent already.
  if (!entry || !('deliveryStatus' in entry) || entry.deliveryStatus !== 'FAILED') return;
  const { meta } = await store.dispatch(resendMessage({ id: messageId, conversationId }));
  if (meta.requestStatus === 'rejected') haptic.error();
}
