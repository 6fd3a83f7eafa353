import { ErrorMsg } from '@/core/api/ErrorMsg';
import { ApiError, getError, isOutcomeUnknown } from '@/core/api/errors';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';
import { NoAddressError } from './findReceiver';

/** The title and the reason for the alert about a message that was not sent. */
export function getSendFailureTexts(failure: unknown) {
  const t = getTranslator();
  const getReason = () => {
    if (failure instanceof NoAddressError) return t.startConversation.createConversation.handles.empty();
    const isUnanswered = isOutcomeUnknown(failure) && !(getError(failure) instanceof ApiError);
    return isUnanswered ? t.errors.timeoutMessage() : undefined;
  };
  return { title: t.errors.messageNotSent(), message: getReason() };
}

/** Tells that a message was not sent. Give `reopen` if its screen is closed: a button then calls it. */
export function showSendFailure(failure: unknown, reopen?: () => void) {
  const t = getTranslator();
  // A failed upload has shown a toast already, which says the same as this alert.
  Toast.hideType(ToastType.error);
  const texts = getSendFailureTexts(failure);
  if (reopen) ErrorMsg.showUnsaved(t, failure, reopen, texts);
  else ErrorMsg.show({ t, error: failure, props: texts });
}
