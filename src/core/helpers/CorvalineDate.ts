import dayjs, { type Dayjs } from 'dayjs';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n, languageOf } from '@/i18n/i18n';
import type { Translator } from '@/i18n/Translator';
import { TimelineTypes } from '@/model/timeline';

/** ISO text, a date or milliseconds. `undefined` and `null` mean now. */
type Time = string | number | Date | null;

const DATE = 'DD.MM.YYYY';
const HOURS = 'HH:mm';
const DATE_AND_HOURS = `${DATE}, ${HOURS}`;
const WEEKDAY = 'dddd';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const WEEK = 7 * 24 * HOUR;

const isGerman = () => i18n.locale === 'de';
/** The word between a date and a time, such as "um" in German. */
const getAt = () => `[${getTranslator().common.at()}]`;

/**
 * The app's texts fall back to German, so dates do the same for languages without texts. If no texts could be loaded,
 * the result is undefined, and dates are English.
 */
const getCalendarLanguage = () => [languageOf(i18n.locale), 'de'].find((language) => language in dayjs.Ls);

const isToday = (time?: Time) => dayjs().isSame(time ?? undefined, 'day');
const isYesterday = (time?: Time) =>
  dayjs()
    .subtract(1, 'day')
    .isSame(time ?? undefined, 'day');
/** Weeks begin on Monday, in every language. */
const getMonday = (day: Dayjs) => day.subtract((day.day() + 6) % 7, 'day').startOf('day');

/**
 * A point in time, written in the device's time zone and the app's language. An unreadable time is written as "". Some
 * methods write the same: they belong to different places of the app, whose formats can then change separately.
 *
 * In components, write everything but plain numbers inside `useTimeText`. The React compiler reuses a text until one of
 * its inputs changes, and would keep the previous language.
 */
export class CorvalineDate {
  static readonly utils = { isToday, isYesterday };

  private readonly day: Dayjs;

  constructor(time?: Time) {
    this.day = dayjs(time ?? undefined, { locale: getCalendarLanguage() });
  }

  /** Formats each pattern and joins the results with spaces. Text in square brackets is written as it is. */
  private write(...patterns: (string | false)[]) {
    return this.day.isValid() ? this.day.format(patterns.filter(Boolean).join(' ')) : '';
  }

  private writeWithUhr(...patterns: string[]) {
    return this.write(...patterns, isGerman() && '[Uhr]');
  }

  time() {
    return this.day.valueOf();
  }

  formatSimple() {
    return this.write(DATE);
  }

  hhmm() {
    return this.write(HOURS);
  }

  hours() {
    return this.hhmm();
  }

  weekday() {
    return this.write(WEEKDAY);
  }

  getActivityLogTime() {
    return this.write(DATE_AND_HOURS);
  }

  forMessage(kind: string = TimelineTypes.mail) {
    return this.write(kind === TimelineTypes.mail ? DATE_AND_HOURS : HOURS);
  }

  formatSimpleDateTime() {
    return this.write(DATE, getAt(), HOURS);
  }

  /** Of the app's languages only English has "am" and "pm". */
  formatSimpleDateTimeWithAmPm() {
    return languageOf(i18n.locale) === 'en' ? this.write(DATE, getAt(), 'hh:mm a') : this.formatForCampaigns();
  }

  getFormattedTime(withoutSuffix = false) {
    return withoutSuffix ? this.hhmm() : this.writeWithUhr(HOURS);
  }

  getSnoozeTime(kind: 'full' | 'simple' = 'full') {
    return this.writeWithUhr(kind === 'simple' ? HOURS : DATE_AND_HOURS);
  }

  formatForLightbox() {
    return this.writeWithUhr('DD. MMM', getAt(), HOURS);
  }

  formatForCampaigns() {
    return this.writeWithUhr(DATE, getAt(), HOURS);
  }

  formatForSearch() {
    return isToday(this.day.toDate()) ? this.writeWithUhr(HOURS) : this.formatSimple();
  }

  formatForReviewModal() {
    return this.formatForSearch();
  }

  /** The time of the last activity, as the conversation list shows it. */
  asConversationPreview() {
    const daysAgo = dayjs().startOf('day').diff(this.day.startOf('day'), 'day');
    if (daysAgo === 0) return this.hhmm();
    if (daysAgo === 1) return getTranslator().common.yesterday();
    return this.write(daysAgo < 7 ? WEEKDAY : DATE);
  }

  /** The time until a snoozed conversation comes back, as the conversation list shows it. */
  getConversationPreviewSnoozeTimestamp() {
    const { timestamps } = getTranslator();
    const now = dayjs();
    const left = this.day.diff(now);
    if (left < MINUTE) return timestamps.inOneMinute();
    if (left < HOUR + MINUTE) return timestamps.inMinutes(Math.floor(left / MINUTE));
    if (this.day.isSame(now, 'day')) return timestamps.inHours(Math.floor(left / HOUR));
    if (this.day.isSame(now.add(1, 'day'), 'day')) return timestamps.inMorning();
    return this.write(getMonday(this.day).isSame(getMonday(now), 'day') ? WEEKDAY : DATE);
  }

  /** "Today", "Yesterday" or the weekday's name; undefined for days that are more than a week ago. */
  private getNearDay({ common }: Translator) {
    const date = this.day.toDate();
    if (isYesterday(date)) return common.yesterday();
    if (isToday(date)) return common.today();
    return Date.now() - this.time() < WEEK ? this.weekday() : undefined;
  }

  formatForSectionHeader(t: Translator, withFullYear = false) {
    return this.getNearDay(t) ?? this.write(withFullYear ? DATE : 'DD.MM.YY');
  }

  getWorkflowRunTime() {
    return this.getNearDay(getTranslator()) ?? this.writeWithUhr(DATE_AND_HOURS);
  }

  getDraftsOverviewDividerTime() {
    return this.getWorkflowRunTime();
  }

  getThreadTime(t: Translator) {
    return isToday(this.day.toDate()) ? this.hhmm() : this.formatForSectionHeader(t, true);
  }
}
