import { isAxiosError } from 'axios';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { TimeoutError } from '@/core/api/errors';
import { navigate } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { Toast } from '@/design/toasts/Toast';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { getTranslator } from '@/i18n/getTranslator';
import { NoAddressError } from './sendToCustomer';

/** That a message was not sent, and why. */
export function getSendFailureTexts(failure: unknown) {
  const t = getTranslator();
  const getReason = () => {
    if (failure instanceof NoAddressError) return t.startConversation.createConversation.handles.empty();
    const isUnanswered = failure instanceof TimeoutError || (isAxiosError(failure) && !failure.response);
    return isUnanswered ? t.errors.timeoutMessage() : undefined;
  };
  return { title: t.errors.messageNotSent(), message: getReason() };
}

/** Tells that a message was not sent, and offers a way back to one whose conversation is gone. */
export function showSendFailure(failure: unknown, conversation?: InboxConversation, route?: ChatRouteParams) {
  const t = getTranslator();
  // After a failed upload a toast says the same.
  Toast.hide();
  const props = getSendFailureTexts(failure);

  const isGone = conversation?.temporary && !getInboxConversationById(store.getState(), conversation.id);
  if (!isGone) return ErrorMsg.show({ t, error: failure, props });
  // A new conversation goes with its screen: there would be no way back to the text.
  const reopen = () => {
    store.dispatch(addNewConversation(conversation));
    navigate('Chat', { ...route, conversationId: conversation.id });
  };
  const actions = [{ text: t.common.cancel() }, { text: t.common.retry(), onPress: reopen }];
  ErrorMsg.show({ t, error: failure, props: { ...props, actions } });
}
