import { isAxiosError } from 'axios';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { TimeoutError } from '@/core/api/errors';
import { Toast } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';
import type { AlertButton } from '@/platform/alert.types';
import { NoAddressError } from './findReceiver';

/** The title and the reason for the alert about a message that was not sent. */
export function getSendFailureTexts(failure: unknown) {
  const t = getTranslator();
  const getReason = () => {
    if (failure instanceof NoAddressError) return t.startConversation.createConversation.handles.empty();
    const isUnanswered = failure instanceof TimeoutError || (isAxiosError(failure) && !failure.response);
    return isUnanswered ? t.errors.timeoutMessage() : undefined;
  };
  return { title: t.errors.messageNotSent(), message: getReason() };
}

/** Tells that a message was not sent. Give `reopen` if its screen is closed: a button then calls it. */
export function showSendFailure(failure: unknown, reopen?: () => void) {
  const t = getTranslator();
  // A failed upload has shown a toast already, which says the same.
  Toast.hide();
  const actions: AlertButton[] | undefined = reopen && [
    { text: t.common.cancel(), style: 'cancel' },
    { text: t.common.retry(), onPress: reopen },
  ];
  ErrorMsg.show({ t, error: failure, props: { ...getSendFailureTexts(failure), actions, isPatient: !!reopen } });
}
