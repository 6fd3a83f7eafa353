import type { TimelineMessage } from '@/model/timeline';

/** Where a message stands among those that one person wrote in one go. */
export type GroupPosition = 'single' | 'first' | 'middle' | 'last';

type Entry = { timelineType: string; timestamp: string } & Partial<Pick<TimelineMessage, 'payload' | 'sentBySource'>>;

const PAUSE = 5 * 60_000;

const getAuthor = ({ sentBySource }: Entry) => `${sentBySource?.messageSource} ${sentBySource?.id}`;

const belongTogether = (entry: Entry, other?: Entry) =>
  other?.payload !== undefined &&
  entry.payload !== undefined &&
  getAuthor(entry) === getAuthor(other) &&
  Math.abs(Date.parse(entry.timestamp) - Date.parse(other.timestamp)) < PAUSE;

/** `older` and `newer` are the neighbours in the list, dividers and activities included: those part a group. */
export function getGroupPosition(entry: Entry, older?: Entry, newer?: Entry): GroupPosition {
  const hasOlder = belongTogether(entry, older);
  const hasNewer = belongTogether(entry, newer);
  if (hasOlder) return hasNewer ? 'middle' : 'last';
  return hasNewer ? 'first' : 'single';
}
