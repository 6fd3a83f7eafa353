import { isAxiosError } from 'axios';
import { ApiError, getError, isApiException, isSignedOut, TimeoutError } from '@/core/api/errors';
import { haptic } from '@/core/helpers/haptic';
import { getTranslator } from '@/i18n/getTranslator';
import { getOwnTexts } from '@/i18n/ownTexts';
import { Toast, ToastType } from './Toast';

/** The reason for a failed request, as a text for the user. */
export function getFailureReason(failure: unknown): string {
  const { errors, toasts } = getTranslator();
  const error = getError(failure);
  if (error instanceof ApiError) return error.userMessage || errors.generic();
  if (isApiException(failure)) return failure.info.description || errors.generic();
  if (error instanceof TimeoutError) return errors.timeoutTitle();
  // `fetch` fails with a `TypeError` if it gets no answer.
  return isAxiosError(error) || error instanceof TypeError ? toasts.noConnection.title() : errors.generic();
}

const failed = {
  de: 'Fehlgeschlagen:',
  en: 'Failed:',
  fr: 'Échec\u00a0:',
  es: 'Error:',
  it: 'Non riuscito:',
  pt: 'Falhou:',
};

/** Adds "Failed" or its translation, because a title such as "Done" alone would mean the opposite. */
const toHeading = (title: string) => `${getOwnTexts(failed)} ${title}`;

/** Above the round button of the inbox. */
const ABOVE_BUTTONS = 140;

/** Shows a toast that says what has failed and why. `title`: the label of the button that the user has pressed. */
export function showFailure(title: string, failure: unknown) {
  if (isSignedOut(failure)) return;
  haptic.error();
  const text = `${toHeading(title)}\n${getFailureReason(failure)}`;
  Toast.show({ type: ToastType.error, bottomOffset: ABOVE_BUTTONS, props: { title: text } });
}
