/** Whether a part of the app's code could not be downloaded. Phones have all of it. */
export const isCodeOutOfReach = (_error: unknown): boolean => false;
