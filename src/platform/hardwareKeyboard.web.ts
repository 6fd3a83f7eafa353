/** Browsers do not report whether there is one, but whoever uses a mouse usually has a real keyboard. */
export const hasHardwareKeyboard = () => window.matchMedia('(pointer: fine)').matches;
