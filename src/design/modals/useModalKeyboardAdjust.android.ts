import { useWindowAboveKeyboard } from '@/platform/KeyboardAvoidance';

/** While a sheet is open, the keyboard moves the window up instead of making it smaller. */
export const useModalKeyboardAdjust = useWindowAboveKeyboard;
