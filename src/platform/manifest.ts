import Constants from 'expo-constants';

/** The app's configuration at build time. */
export const manifest: { version?: string; extra?: Record<string, unknown> } = Constants.expoConfig ?? {};
