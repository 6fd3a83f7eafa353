/**
 * Whether a part of the app's code could not be downloaded. The loader of
 * Expo's bundles throws this error only in that case.
 */
export const isCodeOutOfReach = (error: unknown): boolean =>
  error instanceof Error && error.name === 'AsyncRequireError';
