import type { LayoutAnimationConfig } from 'react-native';

/** The browser has no layout animations: changes show at once. */
export function prepareLayoutAnimation(_config?: LayoutAnimationConfig): void {}
