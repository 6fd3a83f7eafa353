import { DAY, HOUR } from './scaffold';

/**
 * Computes an offset from the time itself, so that moved messages do not all get the same full hour. Uses no random
 * number, because that would change all later ones.
 */
const jitter = (time: number, span: number) => (Math.imul(time / 1000, 2654435761) >>> 0) % span;

/**
 * Moves a time back to hours in which people write: colleagues in the daytime and never on Sundays, customers until
 * late. Uses the machine's time zone, because the app does so too.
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
