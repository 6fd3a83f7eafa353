import { hasHardwareKeyboard } from './hardwareKeyboard';
import { isTextField } from './isTextField';

/** Elements that have had the focus and are still in the page, the latest at the end. */
let trail: HTMLElement[] = [];

window.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement) trail = [...trail.filter((one) => one !== target && one.isConnected), target];
});

const isReachable = (element: Element) =>
  element.isConnected && element.getClientRects().length > 0 && !element.closest('[inert]');

/**
 * Call this after something was closed. If the focus was in it, the focus returns to the element that had it before;
 * otherwise the next Tab would start at the top of the page. On touch screens text fields are left out, because focusing
 * one opens the keyboard.
 *
 * @param closed What was closed, if it remains in the page.
 */
export function returnFocus(closed?: unknown): void {
  const isInside = (element: Element) => closed instanceof HTMLElement && closed.contains(element);
  const { activeElement } = document;
  const isLost = !activeElement || activeElement === document.body || !isReachable(activeElement);
  if (!isLost && !isInside(activeElement)) return;
  const last = trail.findLast(
    (element) => isReachable(element) && !isInside(element) && (hasHardwareKeyboard() || !isTextField(element)),
  );
  last?.focus({ preventScroll: true });
}
