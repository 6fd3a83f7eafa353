/*
 * Lists the message templates of a workspace and fills in a template for a contact. The list puts
 * folders before templates and leaves out folders that would be empty. Evaluation collects the
 * known values from the contact, the member, the workspace and an optional review configuration,
 * and `evaluate` writes them into a copy of the template's document tree.
 */
import type { ProsemirrorNode } from '../../src/model/richText';
import { type MessageTemplate, TemplateTypes, WHATS_APP_TEMPLATE_STATUS } from '../../src/model/template';
import type { Endpoints } from '../server/api';
import { Refusal } from '../server/Refusal';
import { find, findChannel, findContact, findConversation } from './find';

/** Gives every field of a document its value, or an empty one if its value is not known. */
function evaluate(node: ProsemirrorNode, values: Record<string, string>): ProsemirrorNode {
  // Nodes without an identifier keep their attributes. A node with the identifier
  // "contactFirstName" gets `value: 'Ada'` if the contact is called Ada, and one with an unlisted
  // identifier gets an empty value. New objects are built on the way down, so the stored template
  // keeps its placeholders.
  const identifier = String(node.attrs?.identifier ?? '');
  return {
    ...node,
    ...(identifier && { attrs: { ...node.attrs, value: values[identifier] ?? '' } }),
    ...(node.content && { content: node.content.map((child) => evaluate(child, values)) }),
  };
}

export const templates: Endpoints = (api) => {
  api.get('/v1/template-nodes', (call) => {
    const { workspace, query } = call;
    const types = query.listOf('type', Object.values(TemplateTypes));
    const isAsked = (type: MessageTemplate['type']) => types.length === 0 || types.includes(type);
    const channelId = query.text('channelId');
    // The result is not used, as the channel does not narrow the list; the call only checks the
    // id.
    if (channelId) findChannel(call, channelId);
    const status = query.oneOf('status', Object.values(WHATS_APP_TEMPLATE_STATUS));
    // All templates of the demo data are approved and can be used with every WhatsApp channel.
    if (status && status !== 'APPROVED') return [];
    const wanted = [...workspace.templates.values()].filter(({ type }) => type !== 'GROUP' && isAsked(type));
    // Folders are derived from the templates that passed the filter, so asking for one type
    // returns no folder that lacks it. If types are named without GROUP, the set is empty and only
    // templates are returned.
    const folderIds = new Set(isAsked('GROUP') ? wanted.map((template) => template.parentId) : []);
    const folders = [...workspace.templates.values()].filter((node) => node.type === 'GROUP' && folderIds.has(node.id));
    return [...folders, ...wanted];
  });

  api.post('/v1/template-nodes/:id/evaluate', (call) => {
    const { workspace, member, fields, params } = call;
    const template = workspace.templates.get(params.id);
    if (!template || template.type === 'GROUP') throw new Refusal(404, `There is no template "${params.id}"`);
    const contact = findContact(call, fields.text('contactId'));
    const conversationId = fields.textOrNull('conversationId');
    if (conversationId) findConversation(call, conversationId);
    findChannel(call, fields.text('messageChannelId'));
    const configId = fields.textOrNull('reviewConfigId');
    const config = configId && find(workspace.reviewConfigs, configId, 'review configuration');
    // The keys must equal the identifiers used in the template documents, because `evaluate` looks
    // values up by that name.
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
