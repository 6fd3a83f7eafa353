import { type DependencyList, useLayoutEffect, useRef, useState } from 'react';

/**
 * A function whose identity never changes while its owner lives. It calls the callback of the last draw in which a
 * dependency differed; without dependencies that is the first one for good.
 */
export function useMemoizedCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
  dependencies: DependencyList = [],
): (...args: Args) => Result {
  const cell = useRef(callback);
  const keep = () => {
    cell.current = callback;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the dependencies.
  useLayoutEffect(keep, dependencies);
  const [stable] = useState(
    () =>
      (...args: Args) =>
        cell.current(...args),
  );
  return stable;
}
