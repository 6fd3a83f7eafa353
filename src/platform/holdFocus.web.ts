const REACHABLE = 'a[href], button:not([disabled]), input:not([disabled]), textarea, select, iframe, [tabindex="0"]';

/**
 * Moves the keyboard focus into a dialog and keeps it there, because the
 * elements behind the dialog are still in the page.
 */
export function holdFocus(dialog: unknown): () => void {
  if (!(dialog instanceof HTMLElement)) return () => {};

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    const stops = [...dialog.querySelectorAll<HTMLElement>(REACHABLE)].filter(
      (stop) => stop.tabIndex >= 0 && stop.offsetParent,
    );
    // Shift and Tab move backwards.
    const [end, start] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
    const { activeElement } = document;
    const isAtEnd = activeElement === end || (event.shiftKey && activeElement === dialog);
    if (isAtEnd || !end) event.preventDefault();
    if (isAtEnd) start?.focus();
  };

  // Screen readers announce the name of a dialog that gets the focus.
  dialog.ariaLabel ??= dialog.querySelector('[role="heading"]')?.textContent ?? null;
  dialog.addEventListener('keydown', onKeyDown);
  // So that a click beside its controls focuses the dialog itself, not the page.
  dialog.tabIndex = -1;
  if (!dialog.contains(document.activeElement)) {
    // The dialog may still be below the window's edge. Without `preventScroll`
    // the browser would scroll the whole page to it.
    dialog.focus({ preventScroll: true });
  }
  return () => dialog.removeEventListener('keydown', onKeyDown);
}
