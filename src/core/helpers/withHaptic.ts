import { haptic } from './haptic';

/** Returns a press handler that plays the haptic feedback and then calls `callback`, without the press event. */
export const withHaptic =
  <Result>(callback?: (() => Result) | Result, kind: keyof typeof haptic = 'medium') =>
  (): Result | undefined => {
    haptic[kind]?.();
    return typeof callback === 'function' ? (callback as () => Result)() : callback;
  };
