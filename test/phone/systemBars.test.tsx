import { act, screen } from '@testing-library/react-native';
import { type DimensionValue, StyleSheet, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';
import { openApp, settle, signIn } from './openApp';
import { onAndroid } from './systemTests';

/** The largest padding of the elements around this one. */
function getPadding(element: ReactTestInstance, side: 'paddingTop' | 'paddingBottom') {
  const found: DimensionValue[] = [];
  for (let one: ReactTestInstance | null = element; one; one = one.parent)
    found.push((StyleSheet.flatten(one.props.style as ViewStyle)?.[side] as number) ?? 0);
  return Math.max(...found.map(Number));
}

// On iOS these cards stand below the status bar by themselves, and there is no navigation bar.
onAndroid(
  'the bars of the system, which lie over the app, cover neither the tabs nor the header of a card',
  async () => {
    Object.assign(initialWindowMetrics?.insets ?? {}, { top: 40, bottom: 48 });
    openApp();
    await signIn();
    // The navigation bar may cover the lowest 19 of its 48 points: there the tab bar is empty.
    expect(getPadding(screen.getByTestId('INBOX_TAB'), 'paddingBottom')).toBe(29);
    await act(async () => require('@/core/navigation/navigationService').navigate('Theme'));
    await settle();
    expect(getPadding(screen.getByLabelText('Close'), 'paddingTop')).toBe(40);
  },
  60_000,
);
