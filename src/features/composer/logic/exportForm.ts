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

/** The error message of each field. */
export function getExportProblems(t: Translator, { email, range }: ExportFormValues) {
  const { errors } = t.conversationExport.form.email;
  return {
    email: email ? (isEmailAddress(email) ? undefined : errors.invalid()) : errors.empty(),
    range: range && validateDateRange(t, range),
  };
}
