/**
 * Returns the ids of entries that the user has scrolled past: all but those below the visible part. `keys`: the keys of
 * all rows, newest first. `visible`: those of the visible rows.
 */
export function getPassed(keys: readonly string[], ids: readonly string[], visible: readonly string[]) {
  if (ids.length === 0 || visible.length === 0) return [];
  const inView = new Set(visible);
  const lowest = keys.findIndex((key) => inView.has(key));
  if (lowest < 0) return [];
  const below = new Set(keys.slice(0, lowest));
  return ids.filter((id) => !below.has(id));
}
