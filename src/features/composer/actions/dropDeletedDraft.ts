import { store } from '@/core/store/store';
import { selectDraftMessage } from '@/features/timeline/state/selectors';
import { storedDraftDeleted } from '../state/chatsDraft';
import { unsentFiles } from '../state/unsentFiles';

/** Empties the composer of a draft that was thrown away, unless something else was typed there since. */
export function dropDeletedDraft(draftId: string) {
  const { stored = {} } = store.getState().chatsDraft;
  const id = Object.keys(stored).find((one) => stored[one]?.draftId === draftId);
  if (!id) return;
  store.dispatch(storedDraftDeleted(id));
  if (!selectDraftMessage(store.getState(), id)) unsentFiles.clear(id);
}
