import { RestApi } from '@/core/api/RestApi';
import { Logger } from '@/core/helpers/Logger';
import { store } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { ProsemirrorNode } from '@/model/richText';
import type { MessageTemplate } from '@/model/template';

/** Copies the values of `populated` into the template, for fields that are at the same position in both. */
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

/** Lets the platform fill in the customer's data. If that fails the fields stay empty, and the user fills them in. */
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
