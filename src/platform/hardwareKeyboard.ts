/** Phones do not tell whether a key was pressed on their screen. There, Enter always breaks the line. */
export const hasHardwareKeyboard = () => false;
