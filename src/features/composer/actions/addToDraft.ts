import { store } from '@/core/store/store';
import { getRealId } from '../state/composer';
import { setDraft } from '../state/composers';
import { selectDraftMessage } from '../state/selectors';

/** Adds the text as a new line to the end of what is typed in the conversation's composer. */
export function addToDraft(conversationId: string, text: string) {
  const id = getRealId(conversationId);
  const typed = selectDraftMessage(store.getState(), id);
  store.dispatch(setDraft({ id, value: typed ? `${typed}\n${text}` : text }));
}
