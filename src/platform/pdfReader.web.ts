import { getDocument, type PDFDocumentProxy, type PDFPageProxy, PDFWorker } from 'pdfjs-dist';

// One for all documents. Given to each of them, or the first one to be closed would end the reading of the others.
// The usual way, `new URL('./pdfWorker.web', import.meta.url)`, leaves the worker out of a build that shakes its tree.
type Bundler = { unstable_resolveWorker: (file: string) => string };
const port = new Worker((require as unknown as Bundler).unstable_resolveWorker('./pdfWorker.web'));
const worker: PDFWorker = PDFWorker.fromPort({ port });

/** The file comes from strangers: what it brings is drawn, never run. */
export const openPdf = (url: string) => getDocument({ url, worker, isEvalSupported: false, enableXfa: false });

/** Draws the page as wide as told. Answers how to stop. */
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

/** The first page as a picture, which stays: a row that scrolls back into view shows it at once. */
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
