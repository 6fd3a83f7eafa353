import { haptic } from './haptic';

/** A press handler that plays the feedback before it does its work. Events are not handed on. */
export const withHaptic =
  <Result>(callback?: (() => Result) | Result, kind: keyof typeof haptic = 'medium') =>
  (): Result | undefined => {
    haptic[kind]?.();
    return typeof callback === 'function' ? (callback as () => Result)() : callback;
  };
