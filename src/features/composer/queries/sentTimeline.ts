import { smartInfiniteQueryHookGenerator } from '@/core/api/query/infiniteQueryHookGenerators';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import type { SentTimelineItem } from '@/model/draft';

/** All that the signed-in user has sent in the workspace, newest first. */
export const { useInfiniteQuery: useInfiniteSentTimelineObjects, invalidateQueries } =
  smartInfiniteQueryHookGenerator<SentTimelineItem>({
    endpoint: 'GET /v1/timeline/sent',
    createParams: (page, params) => ({ ...params, page }),
  });

/** Loads the list again if it is open. Its first load may have been faster than the message. */
export const refreshSentTimeline = (workspaceId: string) =>
  invalidateQueries({ queryClient: QUERY_CLIENT, workspaceId });
