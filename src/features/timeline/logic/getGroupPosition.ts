import type { TimelineMessage } from '@/model/timeline';
import { getSenderVariant } from './getSender';
import { isChatMessage } from './isChatMessage';
import type { TimelineRow } from './toDisplayList';

/** The position of a message in a group: messages that one person has sent shortly one after another. */
export type GroupPosition = 'single' | 'first' | 'middle' | 'last';

const PAUSE = 5 * 60_000;

/** Contains the side of the message: a customer has no `sentBySource`, and an automatic greeting can lack it too. */
const getAuthor = (message: TimelineMessage) =>
  [getSenderVariant(message), message.sentBySource?.messageSource, message.sentBySource?.id].join(' ');

const belongTogether = (entry: TimelineRow, other?: TimelineRow) =>
  isChatMessage(entry) &&
  isChatMessage(other) &&
  getAuthor(entry) === getAuthor(other) &&
  Math.abs(Date.parse(entry.timestamp) - Date.parse(other.timestamp)) < PAUSE;

/** `older` and `newer` are the rows before and after. If one is a divider or an activity, the group ends there. */
export function getGroupPosition(entry: TimelineRow, older?: TimelineRow, newer?: TimelineRow): GroupPosition {
  const hasOlder = belongTogether(entry, older);
  const hasNewer = belongTogether(entry, newer);
  if (hasOlder) return hasNewer ? 'middle' : 'last';
  return hasNewer ? 'first' : 'single';
}
