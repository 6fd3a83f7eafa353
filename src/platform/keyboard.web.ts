import { useSyncExternalStore } from 'react';
import { isTextField } from './isTextField';

/** Only text fields lose the focus. If a button lost it, the next Tab would start at the top of the page. */
export function dismissKeyboard(): void {
  if (isTextField(document.activeElement)) (document.activeElement as HTMLElement).blur();
}

function subscribe(listener: () => void): () => void {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

/** An on-screen keyboard reduces only the visible part of the page, so its height is the difference. */
function getHeight(): number {
  const viewport = window.visualViewport;
  return viewport && viewport.scale === 1 ? Math.max(0, Math.round(window.innerHeight - viewport.height)) : 0;
}

export function useKeyboardHeight(): number {
  return useSyncExternalStore(subscribe, getHeight);
}
