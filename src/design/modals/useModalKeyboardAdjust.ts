/** Only Android lets the keyboard change the window. */
export function useModalKeyboardAdjust(): void {}
