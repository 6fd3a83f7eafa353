import { randomUUID } from 'expo-crypto';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { type Actor, getActor } from '@/core/session/Actor';
import { getWorkspaceGlobalId } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { findReceiver } from '@/features/composer/actions/findReceiver';
import { continueConversation, openComposer } from '@/features/composer/actions/newConversation';
import { showSendFailure } from '@/features/composer/actions/showSendFailure';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import { sendWhatsAppTemplate } from '@/features/timeline/state/actions';
import { addEntityToChat, removeEntityFromChat } from '@/features/timeline/state/chat';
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

async function send(conversation: InboxConversation, template: MessageTemplate, form: TemplateForm, actor: Actor) {
  const conversationId = conversation.id;
  const message = toTemplateMessage(randomUUID(), template, form);
  // It shows at once, also while its file is still on the way.
  store.dispatch(addEntityToChat({ id: conversationId, update: [message] }));
  try {
    const payload = await toPayload(template, form, actor);
    const receiver = await findReceiver(conversation, actor);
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
  const key = getUnsentKey(conversationId, template.id);
  unsentTemplates.clear(key);
  try {
    const conversation = known?.type ? known : await store.dispatch(getConversationDetails(conversationId)).unwrap();
    const answer = await send(conversation, template, form, actor);
    if (known?.temporary) continueConversation(conversationId, answer.conversation.id);
    return true;
  } catch (failure) {
    haptic.error();
    if (getWorkspaceGlobalId(store.getState()) !== workspaceId) {
      showSendFailure(failure);
      return false;
    }
    unsentTemplates.set(key, form);
    showSendFailure(failure, () => {
      openComposer(conversationId);
      openBottomSheet('ComposeTemplate', { conversationId, template });
    });
    return false;
  }
}
