/** Drops the press event, or functions with optional parameters would take it as their first argument. */
export const withoutEvent = (callback?: () => void) => callback && (() => callback());
