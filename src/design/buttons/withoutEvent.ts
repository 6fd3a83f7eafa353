/** Callers hand any function without arguments over; one with optional ones must not take the event for them. */
export const withoutEvent = (callback?: () => void) => callback && (() => callback());
