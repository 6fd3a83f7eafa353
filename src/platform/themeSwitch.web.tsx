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

/** The browser fades from a picture of the old page to the new one. */
export function switchThemeWithFade(change: () => void, duration: number): void {
  const isCalm = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
  if (!document.startViewTransition || isCalm) {
    change();
    return;
  }
  setDuration(duration);
  const transition = document.startViewTransition(() => flushSync(change));
  // A newer fade or a hidden page skips the animation; the change itself has run.
  transition.ready.catch(() => {});
}

export function ThemeFade({ children }: { children: ReactNode }) {
  return children;
}
