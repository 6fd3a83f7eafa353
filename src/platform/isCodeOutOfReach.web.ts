/** Whether a piece of the app's code could not be fetched: the loader of Expo's bundles then throws this and nothing else. */
export const isCodeOutOfReach = (error: unknown): boolean =>
  error instanceof Error && error.name === 'AsyncRequireError';
