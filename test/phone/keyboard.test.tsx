import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/platform/keyboard';

const insets = { top: 0, left: 0, right: 0, bottom: 48 };

test('the height of the keyboard includes the navigation bar of Android, which the system leaves out', () => {
  const { result } = renderHook(useKeyboardHeight, {
    wrapper: ({ children }) => <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>,
  });
  const [shown, hidden] = Platform.select({
    ios: ['keyboardWillShow', 'keyboardWillHide'],
    default: ['keyboardDidShow', 'keyboardDidHide'],
  });
  act(() => DeviceEventEmitter.emit(shown, { endCoordinates: { height: 300 } }));
  expect(result.current).toBe(Platform.OS === 'android' ? 348 : 300);
  act(() => DeviceEventEmitter.emit(hidden));
  expect(result.current).toBe(0);
});
