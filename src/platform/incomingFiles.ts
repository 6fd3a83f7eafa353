import type { PickedAsset } from './pickers.types';

type Listener = { onFiles: (files: PickedAsset[]) => void; onDrag: (isOver: boolean) => void };

/** Phones hand files over through their pickers only. */
export function listenToIncomingFiles(_area: unknown, _listener: Listener): () => void {
  return () => {};
}
