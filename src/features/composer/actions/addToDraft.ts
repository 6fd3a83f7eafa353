import { store } from '@/core/store/store';
import { setDraft } from '../state/composers';
import { selectDraftMessage } from '../state/selectors';

/** Adds the text as a new line to the end of what is typed in the conversation's composer. */
export function addToDraft(conversationId: string, text: string) {
  const typed = selectDraftMessage(store.getState(), conversationId);
  store.dispatch(setDraft({ id: conversationId, value: typed ? `${typed}\n${text}` : text }));
}
