/*
 * Words the time of a list entry by its distance from today, in less detail the nearer it is.
 * Drafts and sent messages share the rules and differ only in their texts.
 */
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import type { Translator } from '@/i18n/Translator';
import { isInThisWeek } from './groupByRecentDates';

type Timestamps = Translator['drafts']['draftListItem']['timestamps'];

function formatListTime(texts: Timestamps, time: string) {
  const date = new CorvalineDate(time);
  const hours = date.hhmm();
  if (CorvalineDate.utils.isToday(time)) return texts.today(hours);
  // Must come before the week: on a Friday, Thursday would otherwise appear as a weekday, and on a
  // Sunday, Saturday as a full date.
  if (CorvalineDate.utils.isYesterday(time)) return texts.yesterday(hours);
  return isInThisWeek(time) ? texts.inThisWeek(date.weekday(), hours) : texts.before(date.formatSimple(), hours);
}

/** The text that tells when a draft was last changed. */
export const formatDraftsListItemTime = ({ drafts }: Translator, lastModifiedAt: string) =>
  formatListTime(drafts.draftListItem.timestamps, lastModifiedAt);

export const formatSentMessageTime = ({ drafts }: Translator, timestamp: string) =>
  formatListTime(drafts.sentListItem.timestamps, timestamp);
