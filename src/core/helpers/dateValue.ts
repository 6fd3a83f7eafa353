import type { Translator } from '@/i18n/Translator';
import { CorvalineDate } from './CorvalineDate';

type DateValue = string | Date | null;

/** The date that a date picker shows first: the given one, or one hour from now. */
export function getModalDate(value?: DateValue): Date {
  return value ? new Date(new CorvalineDate(value).time()) : new Date(Date.now() + 3_600_000);
}

export function formatDate(t: Translator, value?: DateValue): string {
  return value ? new CorvalineDate(value).formatSimpleDateTime() : t.common.datePlaceholder();
}
