import { forgetAfter } from '@/core/store/endings';
import { store } from '@/core/store/store';
import { getConversationUnreadCount } from '@/features/inbox/state/selectors';
import { readMessage } from '../state/actions';
import { getChatMessage } from '../state/selectors';

type Tries = {
  reason: unknown;
  /** The newest entry that was tried. */
  newest: string;
  /** What has failed or is under way. */
  ids: Set<string>;
  /** The conversation's unread messages before the first try: each one sets them to 0 at once. */
  unreadCount: number;
};

const triesOf = new Map<string, Tries>();
forgetAfter('visit', () => triesOf.clear());

/**
 * Marks an entry read on the platform. A mark that fails makes the entry unread again, and whoever shows it asks at once
 * for another try: offline that would never end. So there is one try for each `reason`, which the caller changes with
 * the focus, the return of the app and the connection. A newer entry is a reason of its own.
 */
export async function markAsRead(conversationId: string, messageId: string, reason: unknown) {
  const state = store.getState();
  const timestamp = getChatMessage(state, conversationId, messageId)?.timestamp ?? '';
  const unreadCount = getConversationUnreadCount(state, conversationId);

  const earlier = triesOf.get(conversationId);
  const isSameReason = earlier && earlier.reason === reason && timestamp <= earlier.newest;
  const tries = isSameReason ? earlier : { reason, newest: timestamp, ids: new Set<string>(), unreadCount };
  if (tries.ids.has(messageId)) return;

  triesOf.set(conversationId, tries);
  tries.ids.add(messageId);
  const mark = readMessage({ conversationId, messageId, count: unreadCount || tries.unreadCount });
  const { meta } = await store.dispatch(mark);
  // An answer that was under way may show it unread once more; that deserves another mark.
  if (meta.requestStatus === 'fulfilled') tries.ids.delete(messageId);
}
