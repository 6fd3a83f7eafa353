import { getDocument, GlobalWorkerOptions, type PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useRef } from 'react';
import type { PdfDocumentProps, PdfProps } from './pdfPage.types';

GlobalWorkerOptions.workerPort = new Worker(new URL('./pdfWorker.web', import.meta.url));

export function PdfFirstPage({ url }: PdfProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    (async () => {
      const doc: PDFDocumentProxy = await getDocument({ url }).promise;
      const page = await doc.getPage(1);
      const viewport = page.getViewport({ scale: 1 });
      const target = canvas.current;
      if (!target) return;
      target.width = viewport.width;
      target.height = viewport.height;
      const canvasContext = target.getContext('2d');
      if (canvasContext) await page.render({ canvasContext, viewport }).promise;
      document.title = 'DRAWN';
    })();
  }, [url]);
  return <canvas ref={canvas} />;
}
export function PdfDocument(props: PdfDocumentProps) {
  return <PdfFirstPage {...props} />;
}
