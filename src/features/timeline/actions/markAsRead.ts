import { forgetAfter } from '@/core/store/endings';
import { store } from '@/core/store/store';
import { readMessage } from '../state/actions';
import { getChatMessage } from '../state/selectors';

type Tries = {
  reason: unknown;
  /** The newest entry that was tried. */
  newest: string;
  /** What has failed or is under way. */
  ids: Set<string>;
};

const triesOf = new Map<string, Tries>();
forgetAfter('visit', () => triesOf.clear());

/**
 * Marks an entry read on the platform. A mark that fails makes the entry unread again, and whoever shows it asks at once
 * for another try: offline that would never end. So there is one try for each `reason`, which the caller changes with
 * the focus, the return of the app and the connection. A newer entry is a reason of its own.
 */
export async function markAsRead(conversationId: string, messageId: string, reason: unknown) {
  const timestamp = getChatMessage(store.getState(), conversationId, messageId)?.timestamp ?? '';

  const earlier = triesOf.get(conversationId);
  const isSameReason = earlier && earlier.reason === reason && timestamp <= earlier.newest;
  const tries = isSameReason ? earlier : { reason, newest: timestamp, ids: new Set<string>() };
  if (tries.ids.has(messageId)) return;

  triesOf.set(conversationId, tries);
  tries.ids.add(messageId);
  const { meta } = await store.dispatch(readMessage({ conversationId, messageId }));
  // An answer that was under way may show it unread once more; that deserves another mark.
  if (meta.requestStatus === 'fulfilled') tries.ids.delete(messageId);
}
