/** Whether a piece of the app's code could not be fetched. A phone holds all of it. */
export const isCodeOutOfReach = (_error: unknown): boolean => false;
