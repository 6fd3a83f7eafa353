import { useSyncExternalStore } from 'react';

export function dismissKeyboard(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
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
