import { smartInfiniteQueryHookGenerator } from '@/core/api/query/infiniteQueryHookGenerators';
import type { SentTimelineItem } from '@/model/draft';

/** All that the signed-in user has sent in the workspace, newest first. */
export const { useInfiniteQuery: useInfiniteSentTimelineObjects } = smartInfiniteQueryHookGenerator<SentTimelineItem>({
  endpoint: 'GET /v1/timeline/sent',
  createParams: (page, params) => ({ ...params, page }),
});
