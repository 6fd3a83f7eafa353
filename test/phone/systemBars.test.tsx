import { act, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';
import { openApp, settle, signIn } from './openApp';
import { onAndroid } from './systemTests';

/** The largest padding of the element and of those around it. */
function getPadding(element: ReactTestInstance, side: 'paddingTop' | 'paddingBottom') {
  const found: number[] = [];
  for (let one: ReactTestInstance | null = element; one; one = one.parent)
    found.push(Number(StyleSheet.flatten<ViewStyle>(one.props.style)?.[side] ?? 0));
  return Math.max(...found);
}

// On iOS these cards stand below the status bar by themselves, and there is no navigation bar.
onAndroid(
  'the bars of the system, which lie over the app, cover neither the tabs nor the header of a card',
  async () => {
    Object.assign(initialWindowMetrics?.insets ?? {}, { top: 40, bottom: 48 });
    openApp();
    await signIn();
    // Less than the 48 points of the navigation bar, since the lowest 19 points of the tab bar are empty anyway.
    expect(getPadding(screen.getByTestId('INBOX_TAB'), 'paddingBottom')).toBe(29);
    await act(async () => require('@/core/navigation/navigationService').navigate('Theme'));
    await settle();
    expect(getPadding(screen.getByLabelText('Close'), 'paddingTop')).toBe(40);
  },
  60_000,
);
