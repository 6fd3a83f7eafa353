import { type Drafts, useDraftSaving } from '../hooks/useDraftSaving';

/** Draws nothing. As a component it can be left out by a flag, and `Controller` need not render for every typed letter. */
export function DraftKeeper(drafts: Drafts) {
  useDraftSaving(drafts);
  return null;
}
