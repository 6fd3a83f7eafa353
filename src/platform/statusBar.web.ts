import type { StatusBarStyle } from './statusBar';

let current: StatusBarStyle | undefined;

/** A browser has no status bar: here the style colours the page's ground, its scroll bars and the frame around it. */
export function setStatusBarStyle(style: StatusBarStyle): void {
  current = style;
  const isDark = style === 'light-content';
  document.documentElement.classList.toggle('dark', isDark);
  document.querySelector('meta[name=theme-color]')?.setAttribute('content', isDark ? '#0d0e11' : '#ffffff');
}

export function getStatusBarStyle(): StatusBarStyle | undefined {
  return current;
}
