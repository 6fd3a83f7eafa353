import type { Translator } from '@/i18n/Translator';

export type ExportFormValues = {
  email: string;
  /** Both or none: without them the whole conversation is exported. */
  range?: { from: Date; to: Date };
};

const WEEK = 7 * 24 * 3_600_000;

/** The last seven days. */
export const getStartRange = () => ({ from: new Date(Date.now() - WEEK), to: new Date() });

const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

export function validateDateRange(t: Translator, { from, to }: NonNullable<ExportFormValues['range']>) {
  const { errors } = t.conversationExport.form.customDateRange;
  if (from.getTime() === to.getTime()) return errors.same();
  return from > to ? errors.future() : undefined;
}

/** What is wrong with each field. */
export function getExportProblems(t: Translator, { email, range }: ExportFormValues) {
  const { errors } = t.conversationExport.form.email;
  return {
    email: email ? (EMAIL.test(email) ? undefined : errors.invalid()) : errors.empty(),
    range: range && validateDateRange(t, range),
  };
}
