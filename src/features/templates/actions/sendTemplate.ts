import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { type Actor, getActor } from '@/core/session/Actor';
import { openComposer } from '@/features/composer/actions/newConversation';
import { sendToCustomer } from '@/features/composer/actions/sendToCustomer';
import { showSendFailure } from '@/features/composer/actions/showSendFailure';
import { CorvalineAttachment } from '@/features/media/actions/CorvalineAttachment';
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

/**
 * Sends a template that was filled in. Returns whether that worked. If not, it tells the user; the values are kept, and
 * are there when the template is opened again.
 */
export async function sendTemplate(conversationId: string, template: MessageTemplate, form: TemplateForm) {
  const actor = getActor();
  const key = getUnsentKey(conversationId, template.id);
  unsentTemplates.clear(key);
  try {
    await sendToCustomer(conversationId, {
      template: toTemplateMessage(template, form),
      toPayload: (_, { actor }) => toPayload(template, form, actor),
    });
    return true;
  } catch (failure) {
    haptic.error();
    // After a sign-out the next user would find them.
    if (!actor.hasSignedOut) unsentTemplates.set(key, form);
    const reopen = () => {
      openComposer(conversationId);
      openBottomSheet('ComposeTemplate', { conversationId, template });
    };
    // The conversation cannot be opened from another workspace.
    showSendFailure(failure, getActor().workspaceId === actor.workspaceId ? reopen : undefined);
    return false;
  }
}
