/**
 * Styles that react-native-web cannot set:
 *
 * - A sideways swipe must not navigate the browser away from the app (`overscroll-behavior-x`), and rows that are swiped
 *   sideways must still scroll up and down (`data-pan`).
 * - `overflow: clip` instead of `hidden`. The browser scrolls to a focused field even inside hidden overflow, and a sheet
 *   that is still opening below the window's edge would jump to the top.
 * - Icons keep their size beside long texts, as on phones.
 * - Emoji are coloured even where the text font has outlines for them, which can hardly be seen on a dark background.
 * - Rows light up while they are hovered or pressed (`data-light`). CSS does this at once, even while the app is busy. It
 *   is off during a scroll, because rows that pass under the mouse would make scrolling slower.
 * - The focused element has a ring, except text fields, which show a caret, and elements that the Tab key skips. In an
 *   alert the ring is inside the button, because the alert's edge would cut it off. So it is for elements as wide as the
 *   window (`data-wide`). There is none after a touch (`data-touched`): if a text field had the focus, browsers would draw
 *   one around the button of an alert that opens.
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
[data-scrolling] > * { pointer-events: none }
:focus-visible { outline: 2px solid #1FB6FF; outline-offset: 2px }
[role=alertdialog] :focus-visible { outline-offset: -4px }
[data-wide]:focus-visible { outline-offset: -2px }
[data-touched] :focus-visible { outline: none }
input, textarea, [tabindex="-1"] { outline: none !important }
input { text-overflow: ellipsis }
`;

/** Adds the styles and the listeners that set their attributes, and keeps double clicks from selecting new texts. */
export function installBrowserStyles(): void {
  if (document.getElementById('corvaline-styles')) return;
  const sheet = document.createElement('style');
  sheet.id = 'corvaline-styles';
  sheet.textContent = rules;
  document.head.append(sheet);
  markScrolling();
  keepFromSelecting();
  window.addEventListener('focusin', markWidth);
  const markTouch = (isTouch: boolean) => document.documentElement.toggleAttribute('data-touched', isTouch);
  window.addEventListener('pointerdown', ({ pointerType }) => markTouch(pointerType === 'touch'), { capture: true });
  window.addEventListener('keydown', () => markTouch(false), { capture: true });
}

/** The greatest distance of a list's rows from the edges of the window, in pixels. Buttons are further away. */
const ROW_MARGIN = 8;

function markWidth({ target }: FocusEvent) {
  if (target instanceof HTMLElement)
    target.toggleAttribute('data-wide', target.offsetWidth >= window.innerWidth - 2 * ROW_MARGIN);
}

/**
 * The first press of a double click can open something new below the mouse. The
 * second press would then select its text, so prevent that.
 */
function keepFromSelecting() {
  let pressed: EventTarget | null = null;
  const press = (event: MouseEvent) => {
    if (event.detail > 1 && event.target !== pressed) event.preventDefault();
    pressed = event.target;
  };
  window.addEventListener('mousedown', press, { capture: true });
}

/** Scroll events that follow each other within this time, in milliseconds, belong to the same scroll. */
const STEP = 80;

function markScrolling() {
  let timer = 0;
  let marked: HTMLElement | undefined;
  const end = () => {
    delete marked?.dataset.scrolling;
    marked = undefined;
  };
  const mark = ({ target }: Event) => {
    if (marked !== target) {
      end();
      if (!(target instanceof HTMLElement) || !target.querySelector('[data-row]')) return;
      marked = target;
      marked.dataset.scrolling = '';
    }
    clearTimeout(timer);
    timer = window.setTimeout(end, STEP);
  };
  window.addEventListener('scroll', mark, { capture: true, passive: true });
}
