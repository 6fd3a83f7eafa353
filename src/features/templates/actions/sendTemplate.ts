import { openBottomSheet } from '@/core/navigation/navigationService';
import { type Actor, getActor } from '@/core/session/Actor';
import { openComposer } from '@/features/composer/actions/newConversation';
import { sendToCustomer } from '@/features/composer/actions/sendToCustomer';
import { showSendFailure } from '@/features/composer/actions/showSendFailure';
import { getRealId } from '@/features/composer/state/composer';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
import type { TemplateMessagePayload } from '@/model/message';
import type { MessageTemplate } from '@/model/template';
import { getSuffixesFromTemplateForm, getVariablesFromTemplateForm, type TemplateForm } from '../logic/templateForm';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';
import { toTemplateMessage } from './toTemplateMessage';

/** The request's payload. Uploads the header's file first, since the payload contains only its id. */
export async function preparePayload(
  template: MessageTemplate,
  form: TemplateForm,
  actor: Actor,
): Promise<TemplateMessagePayload> {
  const headerFileId = await new CorvalineAttachment(form.media ? [form.media] : [], actor).uploadForWhatsAppHeader();
  return {
    type: 'WHATS_APP_TEMPLATE',
    templateId: template.id,
    variableValues: getVariablesFromTemplateForm(template, form),
    dynamicUrlButtonSuffixes: getSuffixesFromTemplateForm(template, form),
    ...(headerFileId && { headerFileId }),
  };
}

/**
 * Sends a template that was filled in. Returns whether it has certainly arrived. If not, the values are kept, and are there
 * when the template is opened again. After a failure it tells the user.
 */
export async function sendTemplate(place: string, template: MessageTemplate, form: TemplateForm) {
  const conversationId = getRealId(place);
  const actor = getActor();
  const key = getUnsentKey(conversationId, template.id);
  unsentTemplates.clear(key);
  let hasArrived = false;
  try {
    hasArrived = await sendToCustomer(conversationId, {
      template: toTemplateMessage(template, form),
      preparePayload: (_, sending) => preparePayload(template, form, sending.actor),
    });
  } catch (failure) {
    const reopen = () => {
      openComposer(conversationId);
      openBottomSheet('ComposeTemplate', { conversationId: getRealId(conversationId), template });
    };
    // The conversation cannot be opened from another workspace.
    showSendFailure(failure, getActor().workspaceId === actor.workspaceId ? reopen : undefined);
  }
  // After a sign-out the next user would find them. Values typed since in the same template are newer and stay.
  if (!hasArrived && !actor.hasSignedOut && !unsentTemplates.get(key)) unsentTemplates.set(key, form);
  return hasArrived;
}
