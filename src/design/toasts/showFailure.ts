import { ApiError, getError, isApiException } from '@/core/api/errors';
import { haptic } from '@/core/helpers/haptic';
import { getTranslator } from '@/i18n/getTranslator';
import { Toast, ToastType } from './Toast';

function getReason(failure: unknown): string {
  const { errors, toasts } = getTranslator();
  if (failure instanceof ApiError) return failure.userMessage || errors.generic();
  if (isApiException(failure)) return failure.info.description || errors.generic();
  // Without an answer the connection is at fault.
  return toasts.noConnection.title();
}

/** Clear of the round button over the inbox. */
const ABOVE_BUTTONS = 140;

/** Tells in passing that something was not done, and why. `title` names it as the button did. */
export function showFailure(title: string, failure: unknown) {
  haptic.error();
  const text = `${title}\n${getReason(getError(failure))}`;
  Toast.show({ type: ToastType.error, bottomOffset: ABOVE_BUTTONS, props: { title: text } });
}
