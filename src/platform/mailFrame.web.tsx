import { useEffect, useLayoutEffect, useRef } from 'react';
import type { MailFrameProps } from './mailFrame.types';

/** Calls `onLink` for every pressed link and stops the frame from opening it. */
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

/** The height of the page, including the horizontal scroll bar of a wide table where the system shows one. */
function measure(frame: HTMLIFrameElement) {
  const root = frame.contentDocument?.documentElement;
  if (!root) return 0;
  const bar = root.scrollWidth > root.clientWidth ? frame.clientHeight - root.clientHeight : 0;
  return Math.ceil(root.getBoundingClientRect().height) + bar;
}

/**
 * Shows an e-mail's HTML, which may come from anybody. Without "allow-scripts" and "allow-forms" it can run no scripts
 * and submit no forms. "allow-same-origin" lets us measure the page and listen to its links. Never add "allow-scripts":
 * together they would give the mail's scripts access to the app.
 */
export function MailFrame({ page, title, color, height, onHeight, onLink, onEnd }: MailFrameProps) {
  const ref = useRef<HTMLIFrameElement>(null);
  const report = useRef({ onHeight, onLink, onEnd });
  useLayoutEffect(() => {
    report.current = { onHeight, onLink, onEnd };
  });

  // Write the page directly instead of loading it, so that its height is known before the first paint.
  useLayoutEffect(() => {
    const frame = ref.current;
    const inner = frame?.contentDocument;
    if (!frame || !inner) return undefined;
    inner.open();
    // Browsers give the opened page the app's address, which names the workspace and the conversation. Shorten it: a mail
    // can have its pictures requested with the whole address as the referrer.
    if (inner.URL !== 'about:blank') frame.contentWindow?.history.replaceState(null, '', '/');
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
