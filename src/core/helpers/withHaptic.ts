import { haptic } from './haptic';

/** Returns a press handler that plays the haptic feedback and then calls `callback`, without the press event. */
export const withHaptic =
  <Result>(callback?: () => Result, kind: keyof typeof haptic = 'medium') =>
  (): Result | undefined => {
    haptic[kind]();
    return callback?.();
  };
