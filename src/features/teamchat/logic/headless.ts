import type { TeamchatTimelineItem } from '@/model/teamChat';

/** "headless": the message before it is from the same author, so it shows no picture, name and time. */
export type TeamchatItemRow = TeamchatTimelineItem & { variant?: 'headless' };

/** In ms. */
const LONGEST_PAUSE = 3 * 60_000;

/** Whether the messages are from the same author and follow each other quickly. */
export const isSameRun = (item: TeamchatTimelineItem, before: TeamchatTimelineItem) =>
  item.createdByUser?.id === before.createdByUser?.id &&
  Math.abs(Date.parse(item.createdAt) - Date.parse(before.createdAt)) < LONGEST_PAUSE;

const copies = new WeakMap<TeamchatTimelineItem, TeamchatItemRow>();

/** Returns the same copy for the same item, so that its row does not render when another one changes. */
export function toHeadless(item: TeamchatTimelineItem): TeamchatItemRow {
  const copy = copies.get(item) ?? { ...item, variant: 'headless' };
  copies.set(item, copy);
  return copy;
}
