/** The browser does not tell either, but who points with a mouse also types on keys. */
export const hasHardwareKeyboard = () => window.matchMedia('(pointer: fine)').matches;
