import { store } from '@/core/store/store';
import { setDraft } from '@/features/composer/state/composers';
import { selectDraftMessage } from '@/features/composer/state/selectors';
import type { MessageTemplate } from '@/model/template';
import { getStringFromTemplate, type TemplateForm } from '../logic/templateForm';
import { getUnsentKey, unsentTemplates } from '../state/unsentTemplates';

/** Adds the template's text to the end of what is typed in the conversation's composer. */
export function insertTemplate(conversationId: string, template: MessageTemplate, form: TemplateForm) {
  const text = getStringFromTemplate(template, form);
  const typed = selectDraftMessage(store.getState(), conversationId);
  store.dispatch(setDraft({ id: conversationId, value: typed ? `${typed}\n${text}` : text }));
  unsentTemplates.clear(getUnsentKey(conversationId, template.id));
}
