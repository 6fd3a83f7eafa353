import { useMemo } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/** Like `useMemo`. The React compiler is switched off here, because the caller names the dependencies. */
export function useStyle<Style>(build: () => Style, dependencies: readonly unknown[]): Style {
  'use no memo';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller gives the list
  return useMemo(build, dependencies);
}

/** Like `useStyle`, but merges a list of styles into one object. */
export function useFlatStyle<Style extends ViewStyle | TextStyle | ImageStyle>(
  build: () => StyleProp<Style>,
  dependencies: readonly unknown[],
): Style {
  return useStyle(() => (StyleSheet.flatten(build() as StyleProp<TextStyle>) ?? {}) as Style, dependencies);
}
