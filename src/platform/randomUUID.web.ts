/** The browser's own function: `expo-crypto` would be part of the first download. */
export const randomUUID = (): string => crypto.randomUUID();
