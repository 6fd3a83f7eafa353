import type { PDFDocumentProxy, PDFPageProxy } from 'pdfjs-dist';
import {
  type CSSProperties,
  type MouseEvent,
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { PdfDocumentProps, PdfProps } from './pdfPage.types';
import { drawPage, getKeptPreview, getPreview, openPdf } from './pdfReader.web';

const Waiting = () => (
  <View style={$waiting}>
    <ActivityIndicator size="small" />
  </View>
);

/** Shows only the first page. Does not react to touches. */
export function PdfFirstPage({ url, onError }: PdfProps) {
  const [drawn, setDrawn] = useState<{ url: string; picture: string }>();
  const picture = drawn?.url === url ? drawn.picture : getKeptPreview(url);
  const fail = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    let isGone = false;
    getPreview(url).then(
      (drawing) => !isGone && setDrawn({ url, picture: drawing }),
      (error) => !isGone && fail(error),
    );
    return () => {
      isGone = true;
    };
  }, [url]);

  return picture ? <img src={picture} alt="" style={$preview} /> : <Waiting />;
}

/** The longest time between two taps of a double tap, in ms. */
const DOUBLE_TAP = 300;
const ZOOM = 2;
/** A small file can claim to have billions of pages. Asking for all of them would crash the app. */
const MOST_PAGES = 5000;

/**
 * The window's width, once it has stopped changing. Drawing a page begins with clearing it, so pages that followed every
 * change would stay white while somebody drags the window's edge.
 */
function useSettledWidth() {
  const { width } = useWindowDimensions();
  const [settled, setSettled] = useState(width);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(width), 200);
    return () => clearTimeout(timer);
  }, [width]);
  return settled;
}

/** Shows all pages in one column. A double tap switches between normal and double size. */
export function PdfDocument({ url, onLoad, onError, onPress, onZoomChange }: PdfDocumentProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const [zoom, setZoom] = useState(1);
  const windowWidth = useSettledWidth();
  const scroller = useRef<HTMLDivElement>(null);
  const lastTap = useRef(0);
  const kept = useRef<[x: number, y: number]>(undefined);
  const finish = useEffectEvent(() => onLoad?.());
  const fail = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    const task = openPdf(url);
    let isGone = false;
    const load = async () => {
      const document: PDFDocumentProxy = await task.promise;
      if (document.numPages > MOST_PAGES) throw new Error(`The document has ${document.numPages} pages`);
      const all = await Promise.all(Array.from({ length: document.numPages }, (_, i) => document.getPage(i + 1)));
      if (isGone) return;
      setPages(all);
      finish();
    };
    load().catch((error) => !isGone && fail(error));
    return () => {
      isGone = true;
      task.destroy();
    };
  }, [url]);

  // After a double tap, scroll so that the tapped place stays under the finger.
  useLayoutEffect(() => {
    if (!kept.current) return;
    scroller.current?.scrollTo(...kept.current);
    kept.current = undefined;
  });

  const tap = ({ clientX, clientY, timeStamp }: MouseEvent) => {
    const isDouble = timeStamp - lastTap.current < DOUBLE_TAP;
    lastTap.current = isDouble ? 0 : timeStamp;
    const box = scroller.current;
    if (!isDouble || !box) return onPress?.();
    const { left, top } = box.getBoundingClientRect();
    const next = zoom === 1 ? ZOOM : 1;
    const move = (scrolled: number, at: number) => ((scrolled + at) * next) / zoom - at;
    kept.current = [move(box.scrollLeft, clientX - left), move(box.scrollTop, clientY - top)];
    setZoom(next);
    onZoomChange?.(next > 1);
  };

  if (!pages.length) return <Waiting />;
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the press hides controls that the keyboard reaches anyway
    // biome-ignore lint/a11y/noStaticElementInteractions: as above
    <div ref={scroller} onClick={tap} style={{ ...$scroller, touchAction: zoom > 1 ? 'pan-x pan-y' : 'pan-y' }}>
      <div style={{ ...$sheets, width: `${zoom * 100}%` }}>
        {pages.map((page) => (
          <Page key={page.pageNumber} page={page} zoom={zoom} windowWidth={windowWidth} scroller={scroller} />
        ))}
      </div>
    </div>
  );
}

type PageProps = {
  page: PDFPageProxy;
  zoom: number;
  windowWidth: number;
  scroller: RefObject<HTMLDivElement | null>;
};

/**
 * Draws the page when it comes near the visible area and clears it when it is
 * far away, because large canvases take much memory.
 */
function Page({ page, zoom, windowWidth, scroller }: PageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const { width, height } = page.getViewport({ scale: 1 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: in a wider window the old drawing would be blurred
  useEffect(() => {
    const target = canvas.current;
    if (!target) return;
    let drawing: ReturnType<typeof drawPage> | undefined;
    const giveBack = () => {
      drawing?.cancel();
      drawing = undefined;
      target.width = 0;
      page.cleanup();
    };
    const observer = new IntersectionObserver(
      (entries) => {
        if (!entries.at(-1)?.isIntersecting) return giveBack();
        if (drawing) return;
        // A zoomed page is four times as large, so save memory with fewer pixels.
        const density = Math.min(window.devicePixelRatio, zoom > 1 ? 1.5 : 2);
        drawing = drawPage(page, target, target.clientWidth * density);
        drawing.promise.catch(() => {
          // Cancelled, because the page is drawn again or is no longer visible.
        });
      },
      // Without `root` the margin would have no effect: the scrolling element cuts off everything outside of itself.
      { root: scroller.current, rootMargin: '100%' },
    );
    observer.observe(target);
    return () => {
      observer.disconnect();
      drawing?.cancel();
    };
  }, [page, zoom, windowWidth, scroller]);

  return <canvas ref={canvas} style={{ ...$sheet, aspectRatio: `${width} / ${height}` }} />;
}

const $waiting = { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' } as const;
const $preview: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  objectPosition: 'top',
  pointerEvents: 'none',
};
const $scroller: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  overflow: 'auto',
  overscrollBehavior: 'contain',
};
/** Centres a document that is lower than the screen. */
const $sheets: CSSProperties = { flexShrink: 0, margin: 'auto 0' };
const $sheet: CSSProperties = {
  display: 'block',
  width: '100%',
  marginBottom: 10,
  background: '#FFFFFF',
  boxShadow: '0 0 0 1px rgba(0,0,0,0.08)',
};
