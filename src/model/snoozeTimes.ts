import dayjs, { type Dayjs } from 'dayjs';
import type { SnoozePreset } from '@/model/snooze';

/** Sunday first, like the days of a date. */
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

/** A preset without its id: the form for a time of one's own makes such. */
type PresetTime = SnoozePreset extends infer Preset
  ? Preset extends SnoozePreset
    ? Omit<Preset, 'id'>
    : never
  : never;

const HOUR = 3_600_000;

/** Days and longer keep the time of day, also when the clocks change meanwhile. */
export const getDateFromSnoozeOptionTimeframe = (timeframe?: SnoozeTimeframe): Date =>
  (timeframe ? dayjs().add(...timeframe) : dayjs()).toDate();

/** The day of the one with the hours and minutes of the other. */
export const combineDateAndTime = (date: Date, time: Date): Date =>
  dayjs(date).hour(time.getHours()).minute(time.getMinutes()).toDate();

/** Today's own weekday is a week away, whatever the time. */
function getNext(weekday: SnoozeWeekday, now: Dayjs): Dayjs {
  const days = (WEEKDAYS.indexOf(weekday) - now.day() + 7) % 7;
  return now.add(days || 7, 'day');
}

export function calculateSnoozedUntilDateFromPreset(preset: PresetTime): Date {
  const now = dayjs();
  if (preset.type === 'TIME_DURATION') return now.add(preset.value, UNITS[preset.unit]).toDate();
  const [hours = 0, minutes = 0] = preset.time.split(':').map(Number);
  return combineDateAndTime(getNext(preset.weekday, now).toDate(), now.hour(hours).minute(minutes).toDate());
}

/** The platform may know more kinds of presets than this version of the app. */
export const isKnownPreset = (preset: SnoozePreset): boolean =>
  preset.type === 'TIME_DURATION'
    ? preset.unit in UNITS
    : preset.type === 'DAY_OF_WEEK' && WEEKDAYS.includes(preset.weekday);

/** The distance in either direction. Without a time one hour. */
export const getSnoozeLeftHours = (date?: Date | string | null): number =>
  date ? Math.abs(Date.now() - new Date(date).getTime()) / HOUR : 1;

/** The time left as people say it: a number, and the name of the text that it goes into. */
export function getSnoozeLeft(date?: Date | string | null): { unit: 'minutes' | 'hours' | 'days'; count: number } {
  const hours = getSnoozeLeftHours(date);
  if (hours < 1) return { unit: 'minutes', count: Math.round(hours * 60) };
  if (hours <= 24) return { unit: 'hours', count: Math.round(hours) };
  return { unit: 'days', count: Math.round(hours / 24) };
}
