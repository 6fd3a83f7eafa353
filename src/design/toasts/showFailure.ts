import { isAxiosError } from 'axios';
import { ApiError, getActorOf, getError, isApiException, isSignedOut, TimeoutError } from '@/core/api/errors';
import { getActor } from '@/core/session/Actor';
import { getTranslator } from '@/i18n/getTranslator';
import { getOwnTexts } from '@/i18n/ownTexts';
import { showErrorToast } from './showErrorToast';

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

/**
 * Shows a toast that says what has failed and why. `title`: the label of the button that the user has pressed. Shows
 * nothing if the user has signed out or changed the workspace since: the message would only confuse.
 */
export function showFailure(title: string, failure: unknown) {
  const { workspaceId } = getActorOf(failure) ?? getActor();
  if (isSignedOut(failure) || workspaceId !== getActor().workspaceId) return;
  showErrorToast(`${toHeading(title)}\n${getFailureReason(failure)}`);
}
