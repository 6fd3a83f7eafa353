import { smartInfiniteQueryHookGenerator } from '@/core/api/query/infiniteQueryHookGenerators';
import type { SentTimelineItem } from '@/model/draft';

/** What the signed-in person has sent in the workspace, newest first. */
export const { useInfiniteQuery: useInfiniteSentTimelineObjects } = smartInfiniteQueryHookGenerator<SentTimelineItem>({
  endpoint: 'GET /v1/timeline/sent',
  createParams: (page, params) => ({ ...params, page }),
});
