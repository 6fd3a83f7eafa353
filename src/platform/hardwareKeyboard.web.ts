/** The browser does not report it either, but whoever uses a mouse usually has a real keyboard. */
export const hasHardwareKeyboard = () => window.matchMedia('(pointer: fine)').matches;
