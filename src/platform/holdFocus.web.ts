const REACHABLE = 'a[href], button:not([disabled]), input:not([disabled]), textarea, select, iframe, [tabindex="0"]';

/** Takes the keyboard focus into a dialog and keeps it there: what lies behind is still in the page, but out of reach. */
export function holdFocus(dialog: unknown): () => void {
  if (!(dialog instanceof HTMLElement)) return () => {};

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    const stops = [...dialog.querySelectorAll<HTMLElement>(REACHABLE)].filter(
      (stop) => stop.tabIndex >= 0 && stop.offsetParent,
    );
    const [first, last] = [stops[0], stops.at(-1)];
    const isAtEnd = event.shiftKey
      ? document.activeElement === first || document.activeElement === dialog
      : document.activeElement === last;
    if (!first || isAtEnd) event.preventDefault();
    if (isAtEnd) (event.shiftKey ? last : first)?.focus();
  };

  dialog.addEventListener('keydown', onKeyDown);
  if (!dialog.contains(document.activeElement)) {
    dialog.tabIndex = -1;
    // The dialog may still stand below the window's edge: scrolling to it would move the whole page.
    dialog.focus({ preventScroll: true });
  }
  return () => dialog.removeEventListener('keydown', onKeyDown);
}
