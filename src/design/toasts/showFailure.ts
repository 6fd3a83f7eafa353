import { ApiError, getError, isApiException } from '@/core/api/errors';
import { haptic } from '@/core/helpers/haptic';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';
import { Toast, ToastType } from './Toast';

function getReason(failure: unknown): string {
  const { errors, toasts } = getTranslator();
  if (failure instanceof ApiError) return failure.userMessage || errors.generic();
  if (isApiException(failure)) return failure.info.description || errors.generic();
  // Without an answer the connection is at fault.
  return toasts.noConnection.title();
}

const failed: Record<string, string> = {
  de: 'Fehlgeschlagen:',
  en: 'Failed:',
  fr: 'Échec\u00a0:',
  es: 'Error:',
  it: 'Non riuscito:',
  pt: 'Falhou:',
};

/** The name alone, such as "Done", would read as if it had been. */
const toHeading = (title: string) => `${failed[i18n.locale.split('-')[0] ?? ''] ?? failed.de} ${title}`;

/** Clear of the round button over the inbox. */
const ABOVE_BUTTONS = 140;

/** Tells in passing that something was not done, and why. `title` names it as the button did. */
export function showFailure(title: string, failure: unknown) {
  haptic.error();
  const text = `${toHeading(title)}\n${getReason(getError(failure))}`;
  Toast.show({ type: ToastType.error, bottomOffset: ABOVE_BUTTONS, props: { title: text } });
}
