import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { GestureRoot } from '@/platform/GestureRoot';

/** Starts with the window's known insets, so that the first frame is already laid out correctly. */
export const SafeAreaRootProvider = ({ children }: PropsWithChildren) => (
  <GestureRoot style={styles.root}>
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>
  </GestureRoot>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
