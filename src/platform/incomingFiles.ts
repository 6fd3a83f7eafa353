import type { PickedAsset } from './pickers.types';

export type FileListener = { onFiles: (files: PickedAsset[]) => void; onDrag: (isOver: boolean) => void };

/** Only browsers support pasting and dropping files. */
export function addFileListener(_area: unknown, _listener: FileListener): () => void {
  return () => {};
}
