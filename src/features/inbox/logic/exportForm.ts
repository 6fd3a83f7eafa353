import type { Translator } from '@/i18n/Translator';
import { isEmailAddress } from '@/model/isEmailAddress';

export type ExportFormValues = {
  email: string;
  /** Without it the whole conversation is exported. */
  range?: { from: Date; to: Date };
};

const WEEK = 7 * 24 * 3_600_000;

/** The range that the form suggests: the last seven days. */
export const getStartRange = () => ({ from: new Date(Date.now() - WEEK), to: new Date() });

function validateDateRange(t: Translator, { from, to }: NonNullable<ExportFormValues['range']>) {
  const { errors } = t.conversationExport.form.customDateRange;
  if (from.getTime() === to.getTime()) return errors.same();
  return from > to ? errors.future() : undefined;
}

function validateEmail(t: Translator, email: string) {
  const { errors } = t.conversationExport.form.email;
  if (!email) return errors.empty();
  return isEmailAddress(email) ? undefined : errors.invalid();
}

/** The error message of each field. */
export const getExportProblems = (t: Translator, { email, range }: ExportFormValues) => ({
  email: validateEmail(t, email),
  range: range && validateDateRange(t, range),
});
