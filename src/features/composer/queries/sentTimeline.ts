import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { smartInfiniteQueryHookGenerator } from '@/core/api/query/smartInfiniteQueryHookGenerator';
import type { SentTimelineItem } from '@/model/draft';

/** All that the signed-in user has sent in the workspace, newest first. */
export const {
  useInfiniteQuery: useInfiniteSentTimelineObjects,
  invalidateQueries: invalidateInfiniteSentTimelineObjects,
} = smartInfiniteQueryHookGenerator<SentTimelineItem>({
  endpoint: 'GET /v1/timeline/sent',
  createParams: (page, params) => ({ ...params, page }),
});

/** Loads the list again if it is open: the user may have opened it while the message was still being sent. */
export const refreshSentTimeline = (workspaceId: string) =>
  invalidateInfiniteSentTimelineObjects({ queryClient: QUERY_CLIENT, workspaceId });
