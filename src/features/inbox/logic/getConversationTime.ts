import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import type { SortByFilterValue } from '@/model/filters';
import type { InboxConversation } from '../state/types';
import { getActivityMoment } from './getActivityTime';

/**
 * The time that a row shows: the time left until its reminder if the list is sorted by that, else its last activity.
 */
export function getConversationTime(
  { status, snoozedUntil, lastActivity }: Pick<InboxConversation, 'status' | 'snoozedUntil' | 'lastActivity'>,
  sorting: SortByFilterValue,
): string {
  const isSortedByReminder = sorting === 'SNOOZED_UNTIL' || sorting === 'SNOOZED_UNTIL_DESC';
  if (status === 'SNOOZED' && snoozedUntil && isSortedByReminder)
    return new CorvalineDate(snoozedUntil).getConversationPreviewSnoozeTimestamp();
  const time = lastActivity && getActivityMoment(lastActivity);
  return time ? new CorvalineDate(time).asConversationPreview() : '';
}
