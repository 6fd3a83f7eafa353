/** Phones do not report whether a key was pressed on a real keyboard, so there Enter always starts a new line. */
export const hasHardwareKeyboard = () => false;
