/**
 * An address that does not exist. It gives the page its own origin, so that it
 * shares cookies and storage with no other page.
 */
export const PAGE_ORIGIN = 'https://mail.invalid/';

export type FrameMessage = { height: number } | { link: string } | { end: true };

/**
 * For the scripts of both frames, which define `tell`: reports a pressed link to the app instead of opening it. Use only
 * syntax that old web views know, so no "?.".
 */
export const FOLLOW = `
function follow(event) {
  // An SVG can repeat a link with "use". The press does not tell which, but must not open it inside the frame.
  if (event.button === 2 || !event.target.closest || !event.target.closest('a, area, use')) return;
  event.preventDefault();
  const link = event.target.closest('a, area');
  const address = link && (link.getAttribute('href') || link.getAttributeNS('http://www.w3.org/1999/xlink', 'href'));
  if (address) tell({ link: address });
}`;

/** Runs in the page around the mail's frame, never in the mail itself. */
const SCRIPT = `${FOLLOW}
const frame = document.querySelector('iframe');
const tell = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));
let last = 0;
function measure() {
  const height = Math.ceil(frame.contentDocument.documentElement.getBoundingClientRect().height);
  if (height === last) return;
  last = height;
  tell({ height });
}
// iOS reports a pressed link only when the frame begins to open it. With a target such as "_blank" it would not even begin.
function dropTargets() {
  for (const one of frame.contentDocument.querySelectorAll('[target]')) one.removeAttribute('target');
}
// Do not wait for the pictures. At first the frame may hold an empty page, which the mail then replaces.
const waiting = setInterval(watch, 16);
function watch() {
  const page = frame.contentDocument;
  if (!page || page.URL !== 'about:srcdoc' || !page.body) return;
  clearInterval(waiting);
  page.addEventListener('click', follow);
  dropTargets();
  new ResizeObserver(measure).observe(page.documentElement);
}
frame.addEventListener('load', () => {
  measure();
  dropTargets();
  tell({ end: true });
});`;

const toAttribute = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

/**
 * Wraps the mail for a web view: a page of our own with the mail in a frame without scripts and forms. With the policy,
 * pictures whose address begins with "http:" are loaded over HTTPS. Browsers do that by themselves, but web views would
 * not show these pictures.
 */
export const toFramedPage = (page: string, color: string) => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="upgrade-insecure-requests">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1, user-scalable=no">
<style>html, body { height: 100%; margin: 0; background: ${color}; overflow: hidden } iframe { display: block; width: 100%; height: 100%; border: 0 }</style>
<iframe sandbox="allow-same-origin" referrerpolicy="no-referrer" srcdoc="${toAttribute(page)}"></iframe>
<script>${SCRIPT}</script>`;
