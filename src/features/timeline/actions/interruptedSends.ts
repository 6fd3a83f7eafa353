import { store } from '@/core/store/store';
import { deleteDraft, setDraft } from '@/features/composer/state/composers';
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

type Sent = { text?: string | null; time: string };

const getSentToCustomer = (conversationId: string): Sent[] =>
  getChatMessages(store.getState(), conversationId).flatMap((entry) => {
    if (!('sentBySource' in entry)) return [];
    return { text: entry.timelineType === 'MAIL' ? entry.text : entry.payload, time: entry.timestamp };
  });

/**
 * Gives the composer back what the last run of the app did not get sent. The newest entries have to be loaded. `sent`:
 * what has arrived, of a customer's conversation unless told otherwise.
 */
export function restoreInterrupted(conversationId: string, sent = getSentToCustomer(conversationId)) {
  const prefix = getPrefix(conversationId);
  const ids = getDraftIds(store.getState()).filter((id) => id.startsWith(prefix) && !underWay.has(id));
  for (const id of ids) {
    const text = selectDraftMessage(store.getState(), id);
    const earliest = Number.parseInt(id.slice(prefix.length), 10) - TOLERANCE;
    // It can have arrived all the same, and must not be sent twice then.
    if (!sent.some((one) => Date.parse(one.time) >= earliest && one.text?.trim() === text.trim()))
      returnUnsentMessage(conversationId, { text, attachments: [], replyTo: '', turn: 0 });
    store.dispatch(deleteDraft({ id }));
  }
}
