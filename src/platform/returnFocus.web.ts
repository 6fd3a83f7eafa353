import { hasHardwareKeyboard } from './hardwareKeyboard';
import { isTextField } from './isTextField';

/** What has had the focus and is still in the page, the latest last. */
let trail: HTMLElement[] = [];

window.addEventListener('focusin', ({ target }) => {
  if (target instanceof HTMLElement) trail = [...trail.filter((one) => one !== target && one.isConnected), target];
});

const isInSight = (element: HTMLElement) => element.isConnected && element.getClientRects().length > 0;

/**
 * After a screen or a sheet has gone, and the focus with it: gives the focus back to where it was below. Without it the
 * next Tab would begin at the top of the page. On a touch screen a text field would bring up the keyboard.
 */
export function returnFocus(): void {
  if (document.activeElement && document.activeElement !== document.body) return;
  const last = trail.findLast((element) => isInSight(element) && (hasHardwareKeyboard() || !isTextField(element)));
  last?.focus({ preventScroll: true });
}
