import { useMemo } from 'react';

/** Like `useMemo`. The React compiler is switched off here, because the caller names the dependencies. */
export function useStyle<Style>(build: () => Style, dependencies: readonly unknown[]): Style {
  'use no memo';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller gives the list
  return useMemo(build, dependencies);
}
