import { smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import type { ConversationLabelNode } from '@/model/conversation';

/** The labels of the workspace, and their folders. */
export const { useQuery: useConversationLabelNodeList } = smartQueryHookGenerator<ConversationLabelNode[]>({
  endpoint: 'GET /v1/conversation-label-nodes',
});
