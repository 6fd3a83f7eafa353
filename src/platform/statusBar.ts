import { StatusBar } from 'react-native';

export type StatusBarStyle = 'light-content' | 'dark-content';

let current: StatusBarStyle | undefined;

/** The only way to set the style: whoever covers the app for a while can then put it back. */
export function setStatusBarStyle(style: StatusBarStyle): void {
  current = style;
  StatusBar.setBarStyle(style, true);
}

/** The style last set, if any. */
export function getStatusBarStyle(): StatusBarStyle | undefined {
  return current;
}
