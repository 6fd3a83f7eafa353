import { DAY, HOUR } from './draft';

/** Scrambles a time, so that moved messages do not all land on the full hour. No random number is drawn for it. */
const jitter = (time: number, span: number) => (Math.imul(time / 1000, 2654435761) >>> 0) % span;

/**
 * Moves a time back into the hours in which people write: colleagues by day and never on Sunday, customers until late.
 * The hours are those of the machine, since the app shows them so.
 */
export function toWakingHours(time: number, by: 'customer' | 'colleague'): number {
  const at = new Date(time);
  const hour = at.getHours() + at.getMinutes() / 60;
  const [from, to] = by === 'customer' ? [6.6, 23] : [8, 18.5];
  const isClosed = by === 'colleague' && at.getDay() === 0;
  if (hour >= from && hour < to && !isClosed) return time;
  const daysBack = isClosed || hour < from ? 1 : 0;
  const evening = new Date(time - daysBack * DAY);
  evening.setHours(Math.floor(to), by === 'customer' ? 0 : 20, 0, 0);
  const moved = evening.getTime() - jitter(time, by === 'customer' ? 2 * HOUR : 9 * HOUR);
  return by === 'colleague' && new Date(moved).getDay() === 0 ? moved - DAY : moved;
}
