import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';

const STYLE = '::view-transition-old(root), ::view-transition-new(root) { animation-duration: var(--theme-fade) }';

function setDuration(duration: number): void {
  document.documentElement.style.setProperty('--theme-fade', `${duration}ms`);
  if (document.getElementById('theme-fade')) return;
  const style = document.createElement('style');
  style.id = 'theme-fade';
  style.textContent = STYLE;
  document.head.append(style);
}

/** Changes the colours. The browser fades from an image of the old page to the new one. */
export function switchThemeWithFade(change: () => void, duration: number): void {
  const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
  if (!document.startViewTransition || isCalm) {
    change();
    return;
  }
  setDuration(duration);
  const transition = document.startViewTransition(() => flushSync(change));
  // Rejects if the animation is skipped, because another one starts or the
  // page is hidden. The colours have changed anyway.
  transition.ready.catch(() => {});
}

export function ThemeFade({ children }: { children: ReactNode }) {
  return children;
}
