import { getDocument, type PDFDocumentProxy, type PDFPageProxy, PDFWorker } from 'pdfjs-dist';

// One worker for all documents. If each document used the default worker, closing the first one would stop the others.
// The bundler's special function is needed because a tree-shaken build leaves out a worker that is named with `new
// URL('./pdfWorker.web', import.meta.url)`.
type Bundler = { unstable_resolveWorker: (file: string) => string };
const port = new Worker((require as unknown as Bundler).unstable_resolveWorker('./pdfWorker.web'));
const worker: PDFWorker = PDFWorker.fromPort({ port });

/** The file may come from anybody, so scripts and active forms in it are disabled. */
export const openPdf = (url: string) => getDocument({ url, worker, isEvalSupported: false, enableXfa: false });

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
    const picture = await drawFirstPage(await task.promise);
    previews.set(url, picture);
    const [[oldest, address] = []] = previews;
    if (oldest && address && previews.size > KEPT) {
      previews.delete(oldest);
      URL.revokeObjectURL(address);
    }
    return picture;
  } finally {
    await task.destroy();
  }
}
