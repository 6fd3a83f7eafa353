import type { ApiClient } from '@/core/api/query/ApiClient';
import { request } from '@/core/api/query/request';

/** `from` and `to` are ISO times, or `null` for no limit. */
type ConversationExportRequest = {
  email: string;
  method: 'EMAIL';
  from: string | null;
  to: string | null;
};

/** Asks the platform to export a conversation and to send it by e-mail. */
export const createConversationExport = (
  apiClient: ApiClient,
  body: ConversationExportRequest,
  conversationId: string,
) => request(apiClient, 'POST /v2/conversations/:conversationId/export', { conversationId }).send({ body });
