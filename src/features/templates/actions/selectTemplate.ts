import { openBottomSheet } from '@/core/navigation/navigationService';
import { getTranslator } from '@/i18n/getTranslator';
import type { MessageTemplate } from '@/model/template';
import { getAttributesFromDocument } from '../logic/templateForm';

/** Opens a template to be filled in. One that asks for a review needs to know on which profile. */
export function selectTemplate(template: MessageTemplate, conversationId: string) {
  if (!getAttributesFromDocument(template.body).includes('reviewURL'))
    return openBottomSheet('ComposeTemplate', { conversationId, template });
  openBottomSheet('SelectReviewConfig', {
    conversationId,
    title: getTranslator().conversation.composeTemplate.compose.reviewConfig(),
    onSelect: ({ id: reviewConfigId }) =>
      openBottomSheet('ComposeTemplate', { conversationId, template, reviewConfigId }),
  });
}
