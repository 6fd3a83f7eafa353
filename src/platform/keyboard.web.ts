import { useSyncExternalStore } from 'react';
import { isTextField } from './isTextField';

/** Buttons keep the focus: without it the next Tab would begin at the top of the page. */
export function dismissKeyboard(): void {
  if (isTextField(document.activeElement)) (document.activeElement as HTMLElement).blur();
}

function subscribe(listener: () => void): () => void {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

/** A keyboard on screen covers the lower part of the page: the visible part gets smaller, the page does not. */
function getHeight(): number {
  const viewport = window.visualViewport;
  return viewport && viewport.scale === 1 ? Math.max(0, Math.round(window.innerHeight - viewport.height)) : 0;
}

export function useKeyboardHeight(): number {
  return useSyncExternalStore(subscribe, getHeight);
}
