import { store } from '@/core/store/store';
import { draftLoaded } from '../state/composers';
import { getComposers } from '../state/selectors';

/** Empties the composer of a deleted draft, unless its text has been changed since. */
export function dropDeletedDraft(draftId: string) {
  const composer = getComposers(store.getState()).find(({ stored }) => stored?.draftId === draftId);
  if (composer?.stored) store.dispatch(draftLoaded({ id: composer.id, slot: composer.stored.slot, isDiscarded: true }));
}
