import { useMemo } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/** The builder's value, made again only when a dependency changes. Memoised by hand: callers name what it depends on. */
export function useStyle<Style>(build: () => Style, dependencies: readonly unknown[]): Style {
  'use no memo';
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller gives the list
  return useMemo(build, dependencies);
}

/** `useStyle`, with the list of styles merged into one object. */
export function useFlatStyle<Style extends ViewStyle | TextStyle | ImageStyle>(
  build: () => StyleProp<Style>,
  dependencies: readonly unknown[],
): Style {
  return useStyle(() => (StyleSheet.flatten(build() as StyleProp<TextStyle>) ?? {}) as Style, dependencies);
}
