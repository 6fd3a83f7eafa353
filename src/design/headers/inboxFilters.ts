/**
 * Lets the header read the number of active filters from the inbox feature, which `design/` may not import. `app/`
 * replaces the function before the first render; it is a hook, so it must not change later.
 */
export const inboxFilters = { useAppliedCount: (): number => 0 };
