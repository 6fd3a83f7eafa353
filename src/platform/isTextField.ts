/** Whether a browser element is a text field. Focusing one opens the keyboard of a touch screen. */
export const isTextField = (element: Element | null) =>
  element instanceof HTMLElement && element.matches('input, textarea, [contenteditable]');
