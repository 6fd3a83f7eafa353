/*
 * Builds the snooze choices in the user's language: rows that can be pressed, and the options of
 * the select fields for a custom time. The default options and the workspace's presets end up as
 * rows of the same shape. A row's text is fixed when it is built, while its date is computed anew
 * on demand.
 */
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import type { SelectOption } from '@/design/select/types';
import { getTranslator } from '@/i18n/getTranslator';
import type { SnoozePreset } from '@/model/snooze';
import {
  calculateSnoozedUntilDateFromPreset,
  getDateFromSnoozeOptionTimeframe,
  isKnownPreset,
  type SnoozeTimeframe,
  type SnoozeUnit,
  type SnoozeWeekday,
} from '@/model/snoozeTimes';

/**
 * Keeps the timeframe beside the finished text, because `toSnoozeRows` needs it to compute the
 * date again.
 */
type SnoozeOption = {
  title: string;
  timeframe: SnoozeTimeframe;
  /** The resulting time, as text. */
  selection: string;
};

/**
 * Each unit serves three times: as the key of its text, as the unit of the timeframe and as the id
 * of the row.
 */
const TIMEFRAMES = ['hour', 'day', 'week', 'month', 'year'] as const;

/** Computed for this moment. Call it again later: the times depend on the clock. */
export const getDefaultSnoozeOptions = (): SnoozeOption[] =>
  TIMEFRAMES.map((unit) => ({
    title: getTranslator().inbox.snooze[unit](),
    timeframe: [1, unit],
    selection: new CorvalineDate(getDateFromSnoozeOptionTimeframe([1, unit])).getSnoozeTime('full'),
  }));

export function getTranslationForDayOfTheWeekOption(weekday: SnoozeWeekday): string {
  const texts = getTranslator().customSnooze.selectors.dayOfTheWeek;
  // The text keys are in lower case, so "MONDAY" reads `texts.monday`. A weekday without a text
  // would throw here.
  return texts[weekday.toLowerCase() as Lowercase<SnoozeWeekday>]();
}

export function getTranslationForTimeDurationOption(unit: SnoozeUnit): string {
  const texts = getTranslator().customSnooze.selectors.timePeriod;
  return texts[unit.toLowerCase() as Lowercase<SnoozeUnit>]();
}

const WEEK: SnoozeWeekday[] = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];
/**
 * The order here is the order in the select field. The type does not demand completeness: a unit
 * added to `SnoozeUnit` must be added here by hand.
 */
const UNITS: SnoozeUnit[] = ['MINUTES', 'HOURS', 'DAYS', 'WEEKS', 'MONTHS', 'YEARS'];

export const getSingleSelectSnoozeWeekdayOptions = (): SelectOption[] =>
  WEEK.map((id) => ({ id, name: getTranslationForDayOfTheWeekOption(id) }));

export const getSingleSelectSnoozeTimePeriodOptions = (): SelectOption[] =>
  UNITS.map((id) => ({ id, name: getTranslationForTimeDurationOption(id) }));

/** A row of the options. `getDate` computes the date when the row is pressed; the time shown may be old by then. */
type SnoozeRow = { id: string; title: string; selection: string; getDate: () => Date };

/**
 * Expects a preset that has passed `isKnownPreset`, since an unknown unit has no text to build the
 * title from.
 */
const toPresetRow = (preset: SnoozePreset): SnoozeRow => {
  // The title of a weekday row already names the day, so its text is only the time, such as
  // "09:00"; a duration shows the date as well.
  const isWeekday = preset.type === 'DAY_OF_WEEK';
  const getDate = () => calculateSnoozedUntilDateFromPreset(preset);
  return {
    id: preset.id,
    title: isWeekday
      ? getTranslationForDayOfTheWeekOption(preset.weekday)
      : `${preset.value} ${getTranslationForTimeDurationOption(preset.unit)}`,
    selection: new CorvalineDate(getDate()).getSnoozeTime(isWeekday ? 'simple' : 'full'),
    getDate,
  };
};

/** The app's own options, then the presets of the workspace. */
export const toSnoozeRows = (options: SnoozeOption[], presets: SnoozePreset[] = []): SnoozeRow[] => [
  ...options.map(({ title, selection, timeframe }) => ({
    id: timeframe[1],
    title,
    selection,
    // Starts from the timeframe, not from the text: a row for one hour built at 08:00 and pressed
    // at 08:02 gives 09:02.
    getDate: () => getDateFromSnoozeOptionTimeframe(timeframe),
  })),
  ...presets.filter(isKnownPreset).map(toPresetRow),
];
