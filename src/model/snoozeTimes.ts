import dayjs, { type Dayjs } from 'dayjs';
import type { SnoozePreset } from './snooze';

/** Sunday first, as in `Date.getDay()`. */
const WEEKDAYS = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'] as const;
export type SnoozeWeekday = (typeof WEEKDAYS)[number];

const UNITS = {
  MINUTES: 'minute',
  HOURS: 'hour',
  DAYS: 'day',
  WEEKS: 'week',
  MONTHS: 'month',
  YEARS: 'year',
} as const;
export type SnoozeUnit = keyof typeof UNITS;

export type SnoozeTimeframe = readonly [amount: number, unit: 'hour' | 'day' | 'week' | 'month' | 'year'];

/** An option without its id, as the form for a custom time creates it. */
type PresetTime = SnoozePreset extends infer Preset
  ? Preset extends SnoozePreset
    ? Omit<Preset, 'id'>
    : never
  : never;

const HOUR = 3_600_000;

/** Adding days keeps the time of day, even if daylight saving time begins or ends in between. */
export const getDateFromSnoozeOptionTimeframe = (timeframe?: SnoozeTimeframe): Date =>
  (timeframe ? dayjs().add(...timeframe) : dayjs()).toDate();

/** The next date with this weekday. If that is today, the one in a week. */
function getNext(weekday: SnoozeWeekday, now: Dayjs): Dayjs {
  const days = (WEEKDAYS.indexOf(weekday) - now.day() + 7) % 7;
  return now.add(days || 7, 'day');
}

export function calculateSnoozedUntilDateFromPreset(preset: PresetTime): Date {
  const now = dayjs();
  if (preset.type === 'TIME_DURATION') return now.add(preset.value, UNITS[preset.unit]).toDate();
  const [hours = 0, minutes = 0] = preset.time.split(':').map(Number);
  return getNext(preset.weekday, now).hour(hours).minute(minutes).toDate();
}

/** False for types that this version of the app does not support. */
export const isKnownPreset = (preset: SnoozePreset): boolean =>
  preset.type === 'TIME_DURATION'
    ? preset.unit in UNITS
    : preset.type === 'DAY_OF_WEEK' && WEEKDAYS.includes(preset.weekday);

/** The hours between now and the date, always positive. 1 without a date. */
const getSnoozeLeftHours = (date?: Date | string | null): number =>
  date ? Math.abs(Date.now() - new Date(date).getTime()) / HOUR : 1;

/** The remaining time as a number with its unit. */
export function getSnoozeLeft(date?: Date | string | null): { unit: 'minutes' | 'hours' | 'days'; count: number } {
  const hours = getSnoozeLeftHours(date);
  if (hours < 1) return { unit: 'minutes', count: Math.round(hours * 60) };
  if (hours <= 24) return { unit: 'hours', count: Math.round(hours) };
  return { unit: 'days', count: Math.round(hours / 24) };
}
