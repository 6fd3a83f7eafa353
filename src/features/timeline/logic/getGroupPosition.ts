import type { TimelineMessage } from '@/model/timeline';

/** The position of a message in a group: messages that one person has sent shortly one after another. */
export type GroupPosition = 'single' | 'first' | 'middle' | 'last';

type Entry = { timestamp: string } & Partial<Pick<TimelineMessage, 'payload' | 'sentBySource'>>;

const PAUSE = 5 * 60_000;

const getAuthor = ({ sentBySource }: Entry) => `${sentBySource?.messageSource} ${sentBySource?.id}`;

const belongTogether = (entry: Entry, other?: Entry) =>
  other?.payload !== undefined &&
  entry.payload !== undefined &&
  getAuthor(entry) === getAuthor(other) &&
  Math.abs(Date.parse(entry.timestamp) - Date.parse(other.timestamp)) < PAUSE;

/** `older` and `newer` are the rows before and after. If one is a divider or an activity, the group ends there. */
export function getGroupPosition(entry: Entry, older?: Entry, newer?: Entry): GroupPosition {
  const hasOlder = belongTogether(entry, older);
  const hasNewer = belongTogether(entry, newer);
  if (hasOlder) return hasNewer ? 'middle' : 'last';
  return hasNewer ? 'first' : 'single';
}
