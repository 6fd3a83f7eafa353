import type { EventTime } from '@/model/teamChat';

/** Converts the time of a live event to ISO 8601. */
export function toNormalDate(time: EventTime): string {
  const value = typeof time === 'string' ? time : time.seconds * 1000 + Math.floor(time.nanos / 1_000_000);
  return new Date(value).toISOString();
}
