/** Only needed on Android. */
export function useModalKeyboardAdjust(): void {}
