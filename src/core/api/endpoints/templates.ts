/*
 * Requests message templates from `/template-nodes`. The two lists differ in their filters, and
 * both hand the caller's `cache` choice to `cacheFor` with a time of their own. Filling one
 * template for a contact is a POST marked as read-only, with a fixed `ttl` of 3000.
 */
import { type MessageTemplate, TemplateTypes, WHATS_APP_TEMPLATE_STATUS } from '@/model/template';
import { httpClient } from '../clients';
import type { RequestOptions } from '../createHttpClient';
import { path } from '../path';
import { cacheFor } from './cacheFor';

type Options = Pick<RequestOptions, 'signal' | 'cache'>;

export const templates = {
  getTemplates: ({ signal, cache }: Options = {}) =>
    httpClient.get<MessageTemplate[]>('/template-nodes', {
      params: { type: [TemplateTypes.CUSTOM, TemplateTypes.GROUP] },
      signal,
      cache: cacheFor(60_000, cache),
    }),
  // Groups are requested together with the WhatsApp templates, so the list can hold both types.
  // The approved status is fixed here, and callers cannot ask for other ones.
  getWhatsAppTemplateFolders: ({ channelId, signal, cache }: { channelId: string } & Options) =>
    httpClient.get<MessageTemplate[]>('/template-nodes', {
      params: {
        channelId,
        status: WHATS_APP_TEMPLATE_STATUS.approved,
        type: [TemplateTypes.GROUP, TemplateTypes.WHATSAPP],
      },
      signal,
      cache: cacheFor(300_000, cache),
    }),
  /** The template with its placeholders filled for a contact. */
  getPopulatedTemplate: async (
    id: string,
    reviewConfigId?: string,
    messageChannelId?: string,
    contactId?: string,
    conversationId?: string,
  ) =>
    httpClient.post<MessageTemplate>(
      path`/template-nodes/${id}/evaluate`,
      { contactId, conversationId, messageChannelId, reviewConfigId },
      { isReadOnly: true, cache: { ttl: 3000 } },
    ),
};
