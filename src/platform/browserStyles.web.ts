/**
 * What only a style sheet can say. A sideways swipe must not leave the app, rows that swipe sideways still scroll up and
 * down, and a ring shows where the keyboard is, except in text fields, which have a caret.
 *
 * The browser scrolls to a field that takes the focus, also inside what merely hides its overflow: a sheet that is still
 * below the window's edge would jump to the top. What clips cannot be scrolled. The page itself clips too: touch areas reach
 * beyond its edge.
 *
 * A row lights up under the mouse and the finger at once, however busy the app is, and not when a finger scrolls. Rows that
 * pass under a resting mouse take no notice of it, or a fast scroll would be slower.
 *
 * Icons keep their size beside long texts, as on phones.
 *
 * Smileys are coloured, also where the system's text font has outlines of them: those can hardly be seen in the dark look.
 */
const rules = `
#root { overflow: clip }
html, body { overscroll-behavior-x: none; -webkit-tap-highlight-color: transparent }
[data-clip=child] > * { overflow: clip !important }
svg { flex-shrink: 0 }
* { font-variant-emoji: unicode !important }
[data-pan=y] { touch-action: pan-y !important }
@media (hover: hover) { [data-row]:hover > [data-light] { opacity: 0.6 !important } }
[data-row]:active > [data-light] { opacity: 1 !important }
[data-scrolling] [data-row] { pointer-events: none !important }
:focus-visible { outline: 2px solid #1FB6FF; outline-offset: 2px }
input, textarea, [tabindex="-1"] { outline: none !important }
input { text-overflow: ellipsis }
`;

export function installBrowserStyles(): void {
  if (document.getElementById('corvaline-styles')) return;
  const sheet = document.createElement('style');
  sheet.id = 'corvaline-styles';
  sheet.textContent = rules;
  document.head.append(sheet);
  markScrolling();
  keepFromSelecting();
}

/** The second press of a double click selects no text of what the first one has brought up. */
function keepFromSelecting() {
  let pressed: EventTarget | null = null;
  const press = (event: MouseEvent) => {
    if (event.detail > 1 && event.target !== pressed) event.preventDefault();
    pressed = event.target;
  };
  window.addEventListener('mousedown', press, { capture: true });
}

/** From one step of a scroll to the next, on a slow device. */
const STEP = 80;

function markScrolling() {
  const { dataset } = document.documentElement;
  let timer = 0;
  const mark = () => {
    if (!('scrolling' in dataset)) dataset.scrolling = '';
    clearTimeout(timer);
    timer = window.setTimeout(() => delete dataset.scrolling, STEP);
  };
  window.addEventListener('scroll', mark, { capture: true, passive: true });
}
