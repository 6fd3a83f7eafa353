import { openBottomSheet } from '@/core/navigation/navigationService';
import { getTranslator } from '@/i18n/getTranslator';
import type { MessageTemplate } from '@/model/template';
import { getAttributesFromDocument } from '../logic/templateForm';

/** Opens a template to fill it in. For a template with a link to a review it first asks for the review profile. */
export function selectTemplate(template: MessageTemplate, conversationId: string) {
  if (!getAttributesFromDocument(template.body).includes('reviewURL'))
    return openBottomSheet('ComposeTemplate', { conversationId, template });
  openBottomSheet('SelectReviewConfig', {
    title: getTranslator().conversation.composeTemplate.compose.reviewConfig(),
    onSelect: ({ id: reviewConfigId }) =>
      openBottomSheet('ComposeTemplate', { conversationId, template, reviewConfigId }),
  });
}
