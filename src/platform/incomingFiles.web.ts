import { toPickedAsset } from './chooseFiles.web';
import type { PickedAsset } from './pickers.types';

type Listener = { onFiles: (files: PickedAsset[]) => void; onDrag: (isOver: boolean) => void };

/** A dropped folder is an item too, but nothing that could be read. */
const getFiles = (transfer: DataTransfer | null) =>
  [...(transfer?.items ?? [])].flatMap((item) =>
    item.kind === 'file' && !item.webkitGetAsEntry()?.isDirectory ? (item.getAsFile() ?? []) : [],
  );

const areas: unknown[] = [];

/**
 * Files that are dropped anywhere on the page, or pasted, while `area` shows and none that was opened above it. The answer
 * ends it.
 */
export function listenToIncomingFiles(area: unknown, { onFiles, onDrag }: Listener): () => void {
  const listening = new AbortController();
  areas.push(area);
  const isShown = () => areas.findLast((one) => one instanceof HTMLElement && one.checkVisibility()) === area;
  let leaving: ReturnType<typeof setTimeout> | undefined;

  function take(event: Event, transfer: DataTransfer | null) {
    const files = getFiles(transfer);
    if (files.length === 0 || !isShown()) return;
    event.preventDefault();
    onFiles(files.map(toPickedAsset));
  }
  const onPaste = (event: ClipboardEvent) => {
    // Spreadsheets copy their cells as a picture, too: the words are meant.
    if (!event.clipboardData?.types.includes('text/plain')) take(event, event.clipboardData);
  };
  const onDragOver = (event: DragEvent) => {
    if (!event.dataTransfer?.types.includes('Files') || !isShown()) return;
    event.preventDefault();
    onDrag(true);
    // Leaving one element for the next looks like leaving the page. This event repeats all the while.
    clearTimeout(leaving);
    leaving = setTimeout(() => onDrag(false), 200);
  };
  const onDrop = (event: DragEvent) => take(event, event.dataTransfer);

  const { signal } = listening;
  document.addEventListener('paste', onPaste, { signal });
  document.addEventListener('dragover', onDragOver, { signal });
  document.addEventListener('drop', onDrop, { signal });
  return () => {
    clearTimeout(leaving);
    listening.abort();
    areas.splice(areas.indexOf(area), 1);
  };
}
