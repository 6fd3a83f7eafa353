import { addToDraft } from '@/features/composer/actions/addToDraft';
import type { MessageTemplate } from '@/model/template';
import { getStringFromTemplate, type TemplateForm } from '../logic/templateForm';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';

/** Adds the template's text to the end of what is typed in the conversation's composer. */
export function insertTemplate(conversationId: string, template: MessageTemplate, form: TemplateForm) {
  addToDraft(conversationId, getStringFromTemplate(template, form));
  unsentTemplates.clear(getUnsentKey(conversationId, template.id));
}
