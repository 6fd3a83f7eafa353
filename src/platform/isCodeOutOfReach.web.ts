/**
 * Whether a part of the app's code could not be downloaded. The loader of Expo's bundles throws an `AsyncRequireError`
 * only in that case. Its other error comes when a file was cut short, or when the sign-in page of a hotel's Wi-Fi came
 * in its place.
 */
export const isCodeOutOfReach = (error: unknown): boolean =>
  error instanceof Error && (error.name === 'AsyncRequireError' || /^Chunk .* did not finish/.test(error.message));
