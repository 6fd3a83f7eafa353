import type { ApiClient } from '@/core/api/query/ApiClient';
import { request } from '@/core/api/query/request';

export type ConversationExportRequest = {
  email: string;
  method: 'EMAIL';
  /** ISO times, or no bound. */
  from: string | null;
  to: string | null;
};

/** The platform builds the export and mails it. */
export const createConversationExport = (
  apiClient: ApiClient,
  body: ConversationExportRequest,
  conversationId: string,
) =>
  request(apiClient, 'POST /v2/conversations/:conversationId/export', { conversationId }).send({
    method: 'POST',
    body: JSON.stringify(body),
  });
