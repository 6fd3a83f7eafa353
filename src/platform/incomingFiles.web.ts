import { toPickedAsset } from './chooseFiles.web';
import type { FileListener } from './incomingFiles';

/** Dropped folders are left out, since they cannot be read as files. */
const getFiles = (transfer: DataTransfer) =>
  [...transfer.items].flatMap((item) =>
    item.kind === 'file' && !item.webkitGetAsEntry()?.isDirectory ? (item.getAsFile() ?? []) : [],
  );

const areas: unknown[] = [];

/**
 * Listens for files that are pasted or dropped anywhere on the page. Only works while `area` is visible and no later
 * opened area is. Returns a function that ends the listening.
 */
export function addFileListener(area: unknown, { onFiles, onDrag }: FileListener): () => void {
  const listening = new AbortController();
  areas.push(area);
  const isShown = () => areas.findLast((one) => one instanceof HTMLElement && one.checkVisibility()) === area;
  let leaving: ReturnType<typeof setTimeout> | undefined;

  function take(event: Event, transfer: DataTransfer | null) {
    if (!transfer?.types.includes('Files') || !isShown()) return;
    // Even without any files: the browser would leave the app and open a dropped folder.
    event.preventDefault();
    const files = getFiles(transfer);
    if (files.length > 0) onFiles(files.map(toPickedAsset));
  }
  const onPaste = (event: ClipboardEvent) => {
    // Cells copied from a spreadsheet contain plain text, HTML and a picture. The user wants the text. A file copied in a
    // file manager can also contain plain text: its name.
    const isText = ['text/plain', 'text/html'].every((type) => event.clipboardData?.types.includes(type));
    if (!isText) take(event, event.clipboardData);
  };
  const onDragOver = (event: DragEvent) => {
    if (!event.dataTransfer?.types.includes('Files') || !isShown()) return;
    event.preventDefault();
    onDrag(true);
    // The "dragleave" event also fires between two elements. "dragover" repeats as long as the files are over the page,
    // so its absence shows that they have left. Browsers leave up to 550 ms between two of these events.
    clearTimeout(leaving);
    leaving = setTimeout(() => onDrag(false), 600);
  };
  const onDrop = (event: DragEvent) => {
    clearTimeout(leaving);
    onDrag(false);
    take(event, event.dataTransfer);
  };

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
