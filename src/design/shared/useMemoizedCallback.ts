import { type DependencyList, useLayoutEffect, useRef, useState } from 'react';

/**
 * Returns a function that always stays the same object. It calls the callback of the last render in which a dependency
 * has changed. Without dependencies, that is the first one.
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
