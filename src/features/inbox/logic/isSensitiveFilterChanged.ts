import { isEqual } from '@/core/helpers/isEqual';
import type { InboxFilters } from '../state/types';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from './listSettings';

const SENSITIVE = [
  'inbox',
  'conversationType',
  'categories',
  'users',
  'assignmentStatus',
  'readStatus',
  'sortBy',
] as const;

/** Whether the loaded conversations are of no use under the new filters. Another status tab alone keeps them. */
export function isSensitiveFilterChanged(current: InboxFilters, previous?: InboxFilters): boolean {
  if (!previous) return false;
  if (SENSITIVE.some((name) => !isEqual(current[name], previous[name]))) return true;
  const isHighlightable = !NOT_AVAILABLE_FOR_HIGHLIGHT.includes(current.status);
  return isHighlightable || NOT_AVAILABLE_FOR_HIGHLIGHT.includes(previous.status)
    ? current.highlighted !== previous.highlighted
    : true;
}
