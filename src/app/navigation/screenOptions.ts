import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { STACK_MODAL_BORDERS } from '@/design/theme/constants';

export const BOTTOM_SHEETS_NAVIGATOR_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  gestureEnabled: false,
  presentation: 'transparentModal',
  contentStyle: { backgroundColor: 'transparent' },
};

/** Sheets animate themselves, so the navigator must not. */
export const BOTTOM_SHEET_MODAL_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  presentation: 'transparentModal',
  animation: 'none',
  contentStyle: { ...STACK_MODAL_BORDERS, backgroundColor: 'transparent' },
};

export const STACK_MODAL_NAVIGATOR_SCREEN_OPTIONS: NativeStackNavigationOptions = { presentation: 'modal' };

/** A full-height card that slides up and can be swiped down. */
export const STACK_MODAL_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: true,
  presentation: 'modal',
  contentStyle: { ...STACK_MODAL_BORDERS, overflow: 'hidden' },
};
