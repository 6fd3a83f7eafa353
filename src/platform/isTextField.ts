/** In the browser: what has a caret, and brings up the keyboard of a touch screen. */
export const isTextField = (element: Element | null) =>
  element instanceof HTMLElement && element.matches('input, textarea, [contenteditable]');
