import { type Drafts, useDraftSaving } from '../hooks/useDraftSaving';

/** A component of its own that draws nothing: the hook renders with every typed letter, the composer must not. */
export function DraftKeeper(drafts: Drafts) {
  useDraftSaving(drafts);
  return null;
}
