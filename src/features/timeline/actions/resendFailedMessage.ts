import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { resendMessage } from '../state/actions';
import { getChatMessage } from '../state/selectors';

/** Tries a message again that has not gone out. When that fails too, its entry says so again. */
export async function resendFailedMessage(conversationId: string, messageId: string) {
  const entry = getChatMessage(store.getState(), conversationId, messageId);
  // A second press finds it on its way.
  if (!entry || !('deliveryStatus' in entry) || entry.deliveryStatus !== 'FAILED') return;
  const { meta } = await store.dispatch(resendMessage({ id: messageId, conversationId }));
  if (meta.requestStatus === 'rejected') haptic.error();
}
