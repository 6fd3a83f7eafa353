import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { STACK_MODAL_BORDERS } from '@/design/theme/constants';

export const BOTTOM_SHEETS_NAVIGATOR_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  gestureEnabled: false,
  presentation: 'transparentModal',
};

/** Sheets animate themselves, so the navigator must not. */
export const BOTTOM_SHEET_MODAL_OPTIONS: NativeStackNavigationOptions = {
  animation: 'none',
  contentStyle: { ...STACK_MODAL_BORDERS, backgroundColor: 'transparent' },
};

export const STACK_MODAL_NAVIGATOR_SCREEN_OPTIONS: NativeStackNavigationOptions = { presentation: 'modal' };

/** A full-height card that slides up and can be swiped down. */
const STACK_MODAL_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: true,
  presentation: 'modal',
  contentStyle: { ...STACK_MODAL_BORDERS, overflow: 'hidden' },
};

/**
 * The options of a full-height card. On Android it covers the whole screen, so its content has to begin below the status
 * bar, whose height is `top`.
 */
export const getStackModalOptions = (top: number): NativeStackNavigationOptions =>
  Platform.OS === 'android'
    ? { ...STACK_MODAL_OPTIONS, contentStyle: [STACK_MODAL_OPTIONS.contentStyle, { paddingTop: top }] }
    : STACK_MODAL_OPTIONS;
