import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { MailFrameProps } from './mailFrame.types';
import { FOLLOW, type FrameMessage } from './mailFramePage';

/**
 * Runs before the mail, whose content security policy then forbids all other scripts. The height includes the horizontal
 * scroll bar of a wide table where the system shows one.
 */
const SCRIPT = `${FOLLOW}
const root = document.documentElement;
const tell = (message) => parent.postMessage(message, '*');
function measure() {
  const { width, height } = root.getBoundingClientRect();
  // The page can have loaded before the browser lays it out.
  if (!width) return;
  const bar = root.scrollWidth > root.clientWidth ? innerHeight - root.clientHeight : 0;
  tell({ height: Math.ceil(height) + bar });
  if (document.readyState === 'complete') tell({ end: true });
}
addEventListener('click', follow);
addEventListener('auxclick', follow);
addEventListener('load', measure);
new ResizeObserver(measure).observe(root);`;

/**
 * Shows an e-mail's HTML, which may come from anybody. Never add "allow-same-origin": without it the mail cannot reach the
 * app, and browsers that can do so lay it out in a process of its own. A few lines of HTML can keep a browser busy for
 * hours, and would otherwise freeze the app for everybody who opens the conversation.
 */
export function MailFrame({ page, title, color, height, onHeight, onLink, onEnd }: MailFrameProps) {
  const ref = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent<FrameMessage>) => {
    if (!source || source !== ref.current?.contentWindow) return;
    if ('height' in data) onHeight(data.height);
    else if ('link' in data) onLink(data.link);
    else onEnd();
  });

  useLayoutEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      // A new page in the same frame would add a step to the browser's history.
      key={page}
      ref={ref}
      title={title}
      sandbox="allow-scripts"
      referrerPolicy="no-referrer"
      srcDoc={`<!doctype html><script>${SCRIPT}</script>${page}`}
      style={{ display: 'block', width: '100%', height, border: 0, backgroundColor: color }}
    />
  );
}
