import { getDocument, type PDFDocumentProxy, type PDFPageProxy, PDFWorker } from 'pdfjs-dist';
import { withLimit } from './withLimit';

// The bundler's special function is needed because a tree-shaken build leaves out a worker that is named with `new
// URL('./pdfWorker.web', import.meta.url)`.
type Bundler = { unstable_resolveWorker: (file: string) => string };

/**
 * The file may come from anybody, so scripts and active forms in it are disabled. Pictures with more pixels than this are
 * left out, because they would take gigabytes of memory. A page of A3 that was scanned with 600 dpi has 70 million.
 */
const SAFE = { isEvalSupported: false, enableXfa: false, maxImageSize: 100_000_000 };

/** Opens the document in a worker of its own, so that it can be ended: a prepared file can keep it busy for hours. */
export function openPdf(url: string) {
  const port = new Worker((require as unknown as Bundler).unstable_resolveWorker('./pdfWorker.web'));
  const task = getDocument({ url, worker: PDFWorker.fromPort({ port }), ...SAFE });
  // The worker's code is a file of its own. If it cannot be loaded, the library waits for the worker forever.
  const failure = new Promise<never>((_, reject) => {
    port.addEventListener('error', () => reject(new Error('The worker that reads documents does not run')));
  });
  return {
    promise: Promise.race([task.promise, failure]),
    destroy() {
      void task.destroy();
      // The library waits for the worker's answer before it cleans up. A busy worker never gives one.
      setTimeout(() => port.terminate(), 1000);
    },
  };
}

/** Draws the page with the given width. The result has a `promise` and a `cancel` function. */
export function drawPage(page: PDFPageProxy, canvas: HTMLCanvasElement, width: number) {
  const viewport = page.getViewport({ scale: width / page.getViewport({ scale: 1 }).width });
  canvas.width = Math.round(viewport.width);
  canvas.height = Math.round(viewport.height);
  const canvasContext = canvas.getContext('2d');
  if (!canvasContext) throw new Error('The browser draws no pages');
  return page.render({ canvasContext, viewport });
}

const PREVIEW_WIDTH = 640;
/** In ms, with the download. */
const LONGEST_WAIT = 60_000;
const KEPT = 60;
const previews = new Map<string, string>();

async function drawFirstPage(document: PDFDocumentProxy): Promise<string> {
  const canvas = window.document.createElement('canvas');
  await drawPage(await document.getPage(1), canvas, PREVIEW_WIDTH).promise;
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve));
  if (!picture) throw new Error('The page could not be kept as a picture');
  return URL.createObjectURL(picture);
}

export const getKeptPreview = (url: string) => previews.get(url);

/**
 * Draws the first page as a picture and keeps the latest ones, so that a row
 * that scrolls back into view shows it at once.
 */
export async function getPreview(url: string): Promise<string> {
  const kept = previews.get(url);
  if (kept) return kept;
  const task = openPdf(url);
  try {
    const picture = await withLimit(LONGEST_WAIT, async () => drawFirstPage(await task.promise));
    previews.set(url, picture);
    const [[oldest, address] = []] = previews;
    if (oldest && address && previews.size > KEPT) {
      previews.delete(oldest);
      URL.revokeObjectURL(address);
    }
    return picture;
  } finally {
    task.destroy();
  }
}
