import type { ProsemirrorNode } from '../../src/model/richText';
import { TemplateTypes, WHATS_APP_TEMPLATE_STATUS } from '../../src/model/template';
import type { Endpoints } from '../server/api';
import { Refusal } from '../server/Refusal';
import { findContact, findConversation } from './find';

/** Fills in the fields of a document for which there is a value. */
function evaluate(node: ProsemirrorNode, values: Record<string, string>): ProsemirrorNode {
  const identifier = String(node.attrs?.identifier ?? '');
  return {
    ...node,
    ...(identifier && { attrs: { ...node.attrs, value: values[identifier] ?? '' } }),
    ...(node.content && { content: node.content.map((child) => evaluate(child, values)) }),
  };
}

export const templates: Endpoints = (api) => {
  api.get('/v1/template-nodes', ({ workspace, query }) => {
    const types = query.listOf('type', Object.values(TemplateTypes));
    const channelId = query.text('channelId');
    if (channelId && !workspace.channels.has(channelId)) throw new Refusal(404, `There is no channel "${channelId}"`);
    const status = query.oneOf('status', Object.values(WHATS_APP_TEMPLATE_STATUS));
    // All templates of the demo data are approved and can be used with every WhatsApp channel.
    if (status && status !== 'APPROVED') return [];
    const wanted = [...workspace.templates.values()].filter(({ type }) => type !== 'GROUP' && types.includes(type));
    const folderIds = new Set(types.includes('GROUP') ? wanted.map((template) => template.parentId) : []);
    const folders = [...workspace.templates.values()].filter((node) => node.type === 'GROUP' && folderIds.has(node.id));
    return [...folders, ...wanted];
  });

  api.post('/v1/template-nodes/:id/evaluate', (call) => {
    const { workspace, member, fields, params } = call;
    const template = workspace.templates.get(params.id ?? '');
    if (!template || template.type === 'GROUP') throw new Refusal(404, `There is no template "${params.id}"`);
    const contact = findContact(call, fields.text('contactId'));
    const conversationId = fields.textOrNull('conversationId');
    if (conversationId) findConversation(call, conversationId);
    if (!workspace.channels.has(fields.text('messageChannelId')))
      throw new Refusal(404, `There is no channel "${fields.text('messageChannelId')}"`);
    const configId = fields.textOrNull('reviewConfigId');
    const config = configId ? workspace.reviewConfigs.get(configId) : undefined;
    if (configId && !config) throw new Refusal(404, `There is no review configuration "${configId}"`);
    const values = {
      contactFirstName: contact.firstName ?? '',
      contactLastName: contact.lastName ?? '',
      userFirstName: member.firstName,
      workspaceName: workspace.name,
      reviewURL: config ? (config.staticReviewLink ?? `https://reviews.example/${config.id}`) : '',
    };
    return { ...template, body: evaluate(template.body, values) };
  });
};
