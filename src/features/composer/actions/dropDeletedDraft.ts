import { store } from '@/core/store/store';
import { draftLoaded } from '../state/composers';

/** Empties the composer of a deleted draft, unless its text has been changed since. */
export function dropDeletedDraft(draftId: string) {
  const composers = Object.values(store.getState().chatsDraft.entities);
  const composer = composers.find(({ stored }) => stored?.draftId === draftId);
  if (composer?.stored) store.dispatch(draftLoaded({ id: composer.id, slot: composer.stored.slot }));
}
