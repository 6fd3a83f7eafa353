/**
 * Those of the entries that are not waiting below the part in view: they are in it, stand above it or are gone.
 * `keys`: of all rows, newest first. `visible`: of those in view.
 */
export function getPassed(keys: readonly string[], ids: readonly string[], visible: readonly string[]) {
  if (ids.length === 0 || visible.length === 0) return [];
  const inView = new Set(visible);
  const lowest = keys.findIndex((key) => inView.has(key));
  if (lowest < 0) return [];
  const below = new Set(keys.slice(0, lowest));
  return ids.filter((id) => !below.has(id));
}
