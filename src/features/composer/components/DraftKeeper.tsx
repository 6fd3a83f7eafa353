import { type Drafts, useDraftSaving } from '../hooks/useDraftSaving';

/** Draws nothing: what it listens to changes with every letter, and must not draw the composer's surroundings anew. */
export function DraftKeeper(drafts: Drafts) {
  useDraftSaving(drafts);
  return null;
}
