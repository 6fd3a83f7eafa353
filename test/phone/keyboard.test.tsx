import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, Keyboard, Platform } from 'react-native';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardStickyViewOffset } from '@/core/helpers/useKeyboardStickyViewOffset';
import { useKeyboardOverWindow, useModalKeyboardAdjust } from '@/platform/KeyboardAvoidance';
import { useKeyboardHeight } from '@/platform/keyboard';
import { onAndroid } from './systemTests';

const insets = { top: 0, left: 0, right: 0, bottom: 48 };
const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
);
const isAndroid = Platform.OS === 'android';

test('the height of the keyboard includes the navigation bar of Android, which the system leaves out', () => {
  const { result } = renderHook(useKeyboardHeight, { wrapper });
  const [shown, hidden] = isAndroid
    ? (['keyboardDidShow', 'keyboardDidHide'] as const)
    : (['keyboardWillShow', 'keyboardWillHide'] as const);
  act(() => DeviceEventEmitter.emit(shown, { endCoordinates: { height: 300 } }));
  expect(result.current).toBe(isAndroid ? 348 : 300);
  act(() => DeviceEventEmitter.emit(hidden));
  expect(result.current).toBe(0);
});

test('a save button that appears during a search stands above the keyboard, which is open already', () => {
  // React Native follows the keyboard from the first use of `Keyboard`. In the app the first list uses it.
  expect(Keyboard.isVisible()).toBe(false);
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  const { result } = renderHook(useKeyboardHeight, { wrapper });
  expect(result.current).toBe(isAndroid ? 348 : 300);
  act(() => DeviceEventEmitter.emit('keyboardDidHide'));
  expect(result.current).toBe(0);
});

test('the composer stands directly on the keyboard, and above the navigation bar without it', () => {
  const { result } = renderHook(useKeyboardStickyViewOffset, { wrapper });
  // On iOS the composer has the inset as space below it. Of that, 20 stay visible above the keyboard.
  const opened = insets.bottom - 20;
  expect(result.current).toEqual(isAndroid ? { opened: 0, closed: -insets.bottom } : { opened, closed: 0 });
});

onAndroid('after a sheet above it has closed, a thread still moves with the keyboard only once', () => {
  const { setInputMode } = jest.mocked(KeyboardController);
  const thread = renderHook(useKeyboardOverWindow);
  renderHook(useModalKeyboardAdjust).unmount();
  expect(setInputMode).toHaveBeenLastCalledWith(AndroidSoftInputModes.SOFT_INPUT_STATE_UNCHANGED);
  thread.unmount();
  expect(setInputMode).toHaveBeenLastCalledWith(AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE);
});
