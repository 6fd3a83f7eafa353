import type { StatusBarStyle } from './statusBar';

let current: StatusBarStyle | undefined;

/**
 * The browser has no status bar. Here the style sets the colour of the page's
 * background, its scroll bars and the browser's frame.
 */
export function setStatusBarStyle(style: StatusBarStyle): void {
  current = style;
  const isDark = style === 'light-content';
  document.documentElement.classList.toggle('dark', isDark);
  document.querySelector('meta[name=theme-color]')?.setAttribute('content', isDark ? '#0d0e11' : '#ffffff');
}

export function getStatusBarStyle(): StatusBarStyle | undefined {
  return current;
}
