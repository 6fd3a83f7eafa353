import { store } from '@/core/store/store';
import { draftLoaded } from '../state/composers';
import { getComposers } from '../state/selectors';

/** Removes the text of a deleted draft from its composer. Lines that were changed or added since are kept. */
export function dropDeletedDraft(draftId: string) {
  const composer = getComposers(store.getState()).find(({ stored }) => stored?.draftId === draftId);
  if (composer?.stored) store.dispatch(draftLoaded({ id: composer.id, slot: composer.stored.slot, isDiscarded: true }));
}
