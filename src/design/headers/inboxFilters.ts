/**
 * What the header asks the inbox, whose state lies above: `app/` replaces it at start. It is a hook, and the same one
 * from the first draw on.
 */
export const inboxFilters = { useAppliedCount: (): number => 0 };
