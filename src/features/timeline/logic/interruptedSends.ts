import { store } from '@/core/store/store';
import { deleteDraft, setDraft } from '@/features/composer/state/chatsDraft';
import { getChatMessages, getDraftIds, selectDraftMessage } from '../state/selectors';
import { returnUnsentMessage } from './unsentMessage';

// A message leaves the composer before the platform has it. If the app ends in between, nobody hears that it failed: until
// the answer its text is kept on the device, and the next run of the app looks for it.

/** Those of this run of the app. Their sender takes care of them. */
const underWay = new Set<string>();

const getPrefix = (conversationId: string) => `sending:${conversationId}:`;

/** Keeps a text until the returned function is called. */
export function keepWhileSending(conversationId: string, text: string): () => void {
  if (!text) return () => {};
  const id = `${getPrefix(conversationId)}${Date.now()}:${underWay.size}`;
  underWay.add(id);
  store.dispatch(setDraft({ id, value: text }));
  return () => {
    underWay.delete(id);
    store.dispatch(deleteDraft({ id }));
  };
}

/** Clocks differ. */
const TOLERANCE = 60_000;

/** It can have arrived all the same, and must not be sent twice then. */
const hasArrived = (conversationId: string, text: string, sentAt: number) =>
  getChatMessages(store.getState(), conversationId).some((entry) => {
    if (!('sentBySource' in entry) || Date.parse(entry.timestamp) < sentAt - TOLERANCE) return false;
    const stored = entry.timelineType === 'MAIL' ? entry.text : entry.payload;
    return stored?.trim() === text.trim();
  });

/** Gives the composer back what the last run of the app did not get sent. The newest entries have to be loaded. */
export function restoreInterrupted(conversationId: string) {
  const prefix = getPrefix(conversationId);
  const ids = getDraftIds(store.getState()).filter((id) => id.startsWith(prefix) && !underWay.has(id));
  for (const id of ids) {
    const text = selectDraftMessage(store.getState(), id);
    if (!hasArrived(conversationId, text, Number.parseInt(id.slice(prefix.length), 10)))
      returnUnsentMessage(conversationId, { text, attachments: [], subject: '', replyTo: '', turn: 0 });
    store.dispatch(deleteDraft({ id }));
  }
}
