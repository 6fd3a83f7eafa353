import Constants from 'expo-constants';

/** What the build was configured with. */
export const manifest: { version?: string; extra?: Record<string, unknown> } = Constants.expoConfig ?? {};
