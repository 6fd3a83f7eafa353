import { StatusBar } from 'react-native';

export type StatusBarStyle = 'light-content' | 'dark-content';

let current: StatusBarStyle | undefined;

/** Use only this to set the style, so that a screen that changes it for a while can restore it. */
export function setStatusBarStyle(style: StatusBarStyle): void {
  current = style;
  StatusBar.setBarStyle(style, true);
}

/** The style that was set last, if any. */
export function getStatusBarStyle(): StatusBarStyle | undefined {
  return current;
}
