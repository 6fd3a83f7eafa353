import type { Translator } from '@/i18n/Translator';
import { CorvalineDate } from './CorvalineDate';

type DateValue = string | Date | null;

/** What a date picker opens on: the value, else one hour from now. */
export function getModalDate(value?: DateValue): Date {
  return value ? new Date(new CorvalineDate(value).time()) : new Date(Date.now() + 3_600_000);
}

/** The label of a date field. */
export function formatDate(t: Translator, value?: DateValue): string {
  return value ? new CorvalineDate(value).formatSimpleDateTime() : t.common.datePlaceholder();
}
