import { randomUUID } from 'expo-crypto';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { haptic } from '@/core/helpers/haptic';
import { navigate, openBottomSheet } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { type Actor, getActor } from '@/core/session/Actor';
import { getWorkspaceGlobalId } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { getChatParams } from '@/features/timeline/actions/chatRoute';
import { replaceTemporaryParams } from '@/features/timeline/actions/replaceTemporaryParams';
import { findReceiver } from '@/features/timeline/actions/sendToCustomer';
import { getSendFailureTexts } from '@/features/timeline/actions/showSendFailure';
import { returnUnsentMessage, takeUnsentMessage } from '@/features/timeline/actions/unsentMessage';
import { sendWhatsAppTemplate } from '@/features/timeline/state/actions';
import { addEntityToChat, removeEntityFromChat } from '@/features/timeline/state/chat';
import { getTranslator } from '@/i18n/getTranslator';
import type { TemplateMessagePayload } from '@/model/message';
import type { MessageTemplate } from '@/model/template';
import { getSuffixesFromTemplateForm, getVariablesFromTemplateForm, type TemplateForm } from '../logic/templateForm';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';
import { toTemplateMessage } from './toTemplateMessage';

async function toPayload(template: MessageTemplate, form: TemplateForm, actor: Actor): Promise<TemplateMessagePayload> {
  const headerFileId = await new CorvalineAttachment(form.media ? [form.media] : [], actor).uploadForWhatsAppHeader();
  return {
    type: 'WHATS_APP_TEMPLATE',
    templateId: template.id,
    variableValues: getVariablesFromTemplateForm(template, form),
    dynamicUrlButtonSuffixes: getSuffixesFromTemplateForm(template, form),
    ...(headerFileId && { headerFileId }),
  };
}

type Handle = ChatRouteParams['handle'];

async function send(
  conversation: InboxConversation,
  template: MessageTemplate,
  form: TemplateForm,
  handle: Handle,
  actor: Actor,
) {
  const conversationId = conversation.id;
  const message = toTemplateMessage(randomUUID(), conversationId, template, form);
  // It shows at once, also while its file is still on the way.
  store.dispatch(addEntityToChat({ id: conversationId, update: [message] }));
  try {
    const payload = await toPayload(template, form, actor);
    const receiver = await findReceiver(conversation, handle, actor);
    const request = { conversationId, template: { payload, receiver }, message, actor };
    return await store.dispatch(sendWhatsAppTemplate(request)).unwrap();
  } catch (failure) {
    store.dispatch(removeEntityFromChat({ id: conversationId, update: [message.id] }));
    throw failure;
  }
}

/**
 * Sends a filled template into the conversation with that id, whatever screen is open by then. True when the platform has
 * it. Otherwise the user is told, and finds the template as they had filled it in.
 */
export async function sendTemplate(conversationId: string, template: MessageTemplate, form: TemplateForm) {
  const actor = getActor();
  const workspaceId = getWorkspaceGlobalId(store.getState());
  const known = getInboxConversationById(store.getState(), conversationId);
  const route = getChatParams(conversationId);
  const key = getUnsentKey(conversationId, template.id);
  unsentTemplates.clear(key);
  try {
    const conversation = known?.type ? known : await store.dispatch(getConversationDetails(conversationId)).unwrap();
    const answer = await send(conversation, template, form, route?.handle, actor);
    if (known?.temporary) {
      // What was typed meanwhile moves along with the screen.
      const typed = takeUnsentMessage(conversationId);
      replaceTemporaryParams(conversationId, answer.conversation.id);
      returnUnsentMessage(answer.conversation.id, typed);
    }
    return true;
  } catch (failure) {
    haptic.error();
    const t = getTranslator();
    const props = getSendFailureTexts(failure);
    if (getWorkspaceGlobalId(store.getState()) !== workspaceId) {
      ErrorMsg.show({ t, error: failure, props });
      return false;
    }
    unsentTemplates.set(key, form);
    const reopen = () => {
      // A new conversation goes with its screen.
      if (known?.temporary && !getInboxConversationById(store.getState(), conversationId))
        store.dispatch(addNewConversation(known));
      if (!getChatParams(conversationId)) navigate('Chat', { ...route, conversationId });
      openBottomSheet('ComposeTemplate', { conversationId, template });
    };
    const actions = [{ text: t.common.cancel() }, { text: t.common.retry(), onPress: reopen }];
    ErrorMsg.show({ t, error: failure, props: { ...props, actions } });
    return false;
  }
}
