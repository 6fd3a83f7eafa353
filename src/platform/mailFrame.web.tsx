import { useEffect, useLayoutEffect, useRef } from 'react';
import type { MailFrameProps } from './mailFrame.types';

/** Calls back for every press on a link, and keeps the page from following it. */
function listenToLinks(page: Document, onLink: (address: string) => void) {
  const handle = (event: MouseEvent) => {
    const link = (event.target as Element | null)?.closest?.('a, area');
    if (!link || event.button === 2) return;
    event.preventDefault();
    const address = link.getAttribute('href') ?? link.getAttributeNS('http://www.w3.org/1999/xlink', 'href');
    if (address) onLink(address);
  };
  page.addEventListener('click', handle);
  page.addEventListener('auxclick', handle);
}

/** The room that the page takes, with the bar that scrolls a wide table where the system draws one. */
function measure(frame: HTMLIFrameElement) {
  const root = frame.contentDocument?.documentElement;
  if (!root) return 0;
  const bar = root.scrollWidth > root.clientWidth ? frame.clientHeight - root.clientHeight : 0;
  return Math.ceil(root.getBoundingClientRect().height) + bar;
}

/**
 * A stranger's page inside ours. Without "allow-scripts" and "allow-forms" nothing in it runs or is sent; the shared
 * origin serves only us, to measure it and to hear its links. Never allow scripts together with it.
 */
export function MailFrame({ page, title, color, height, onHeight, onLink, onEnd }: MailFrameProps) {
  const ref = useRef<HTMLIFrameElement>(null);
  const report = useRef({ onHeight, onLink, onEnd });
  useLayoutEffect(() => {
    report.current = { onHeight, onLink, onEnd };
  });

  // Written at once instead of loaded: so the height is known before the first paint.
  useLayoutEffect(() => {
    const frame = ref.current;
    const inner = frame?.contentDocument;
    if (!frame || !inner) return undefined;
    inner.open();
    inner.write(page);
    inner.close();
    listenToLinks(inner, (address) => report.current.onLink(address));

    const tell = () => report.current.onHeight(measure(frame));
    tell();
    const observer = new ResizeObserver(tell);
    observer.observe(inner.documentElement);
    return () => observer.disconnect();
  }, [page]);

  useEffect(() => {
    const frame = ref.current;
    const end = () => report.current.onEnd();
    if (frame?.contentDocument?.readyState === 'complete') end();
    frame?.addEventListener('load', end);
    return () => frame?.removeEventListener('load', end);
  }, []);

  return (
    <iframe
      ref={ref}
      title={title}
      sandbox="allow-same-origin"
      referrerPolicy="no-referrer"
      style={{ display: 'block', width: '100%', height, border: 0, backgroundColor: color }}
    />
  );
}
