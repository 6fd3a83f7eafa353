import { forgetAfter } from '@/core/store/endings';
import { store } from '@/core/store/store';
import { readMessage } from '../state/actions';
import { getChatMessage } from '../state/selectors';

type Tries = {
  reason: unknown;
  /** The time of the newest entry for which a request was sent. */
  newest: string;
  /** The ids of entries whose request has failed or is running. */
  ids: Set<string>;
};

const triesOf = new Map<string, Tries>();
forgetAfter('workspace', () => triesOf.clear());

/**
 * Marks an entry as read on the platform. If that fails the entry becomes unread again, so its screen calls this
 * again: without a connection that would never end. So each entry is tried only once for the same `reason`. The caller
 * passes a new one when the screen gets the focus, the app returns or the connection is back. A newer entry also allows
 * a new attempt.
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
  // A load that started earlier can make the entry unread again. Then it has to be marked once more.
  if (meta.requestStatus === 'fulfilled') tries.ids.delete(messageId);
}
