import { hasHardwareKeyboard } from './hardwareKeyboard';
import { isTextField } from './isTextField';

/** Elements that have had the focus and are still in the page, the latest at the end. */
let trail: HTMLElement[] = [];

window.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement) trail = [...trail.filter((one) => one !== target && one.isConnected), target];
});

const isInSight = (element: HTMLElement) => element.isConnected && element.getClientRects().length > 0;

/**
 * Call this after a screen or sheet was closed. If the focus was in it, the focus returns to the element that had it
 * before; otherwise the next Tab would start at the top of the page. On touch screens text fields are left out, because
 * focusing one opens the keyboard.
 */
export function returnFocus(): void {
  if (document.activeElement && document.activeElement !== document.body) return;
  const last = trail.findLast((element) => isInSight(element) && (hasHardwareKeyboard() || !isTextField(element)));
  last?.focus({ preventScroll: true });
}
