import type { TimelineRow } from './toDisplayList';
import { getRowKey } from './toListRows';

/**
 * Those of the entries that are not waiting below the part in view: they are in it, stand above it or are gone.
 * `messages`: newest first. `visible`: keys.
 */
export function getPassed(messages: readonly TimelineRow[], ids: readonly string[], visible: readonly string[]) {
  if (ids.length === 0 || visible.length === 0) return [];
  const inView = new Set(visible);
  const keys = messages.map(getRowKey);
  const lowest = keys.findIndex((key) => inView.has(key));
  if (lowest < 0) return [];
  const below = new Set(keys.slice(0, lowest));
  return ids.filter((id) => !below.has(id));
}
