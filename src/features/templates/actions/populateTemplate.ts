import { RestApi } from '@/core/api/RestApi';
import { Logger } from '@/core/helpers/Logger';
import { store } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { ProsemirrorNode } from '@/model/richText';
import type { MessageTemplate } from '@/model/template';

/** Takes the values over where both have the same field at the same place. */
export function mergeTemplateWithPopulatedTemplate(
  node: ProsemirrorNode,
  populated?: ProsemirrorNode,
): ProsemirrorNode {
  if (!populated) return node;
  const isSameField = node.attrs?.identifier === populated.attrs?.identifier;
  return {
    ...node,
    ...(isSameField && node.attrs && { attrs: { ...node.attrs, value: populated.attrs?.value } }),
    ...(node.content && {
      content: node.content.map((child, index) =>
        mergeTemplateWithPopulatedTemplate(child, populated.content?.[index]),
      ),
    }),
  };
}

/** Fills in what the platform knows of the customer. When it does not answer, the user fills in everything. */
export async function populateTemplateWithReviewConfiguration(
  template: MessageTemplate,
  conversationId: string,
  reviewConfigId?: string,
): Promise<MessageTemplate> {
  const conversation = getInboxConversationById(store.getState(), conversationId);
  if (!conversation) return template;
  const { contact, messageChannelConfiguration, temporary } = conversation;
  try {
    const { data } = await RestApi.getPopulatedTemplate(
      template.id,
      reviewConfigId,
      messageChannelConfiguration?.id,
      contact?.id,
      temporary ? undefined : conversationId,
    );
    return { ...template, body: mergeTemplateWithPopulatedTemplate(template.body, data.body) };
  } catch (failure) {
    Logger.warn('TEMPLATES', 'The template could not be filled in', failure);
    return template;
  }
}
