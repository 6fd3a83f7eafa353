import { useLoads } from '@/core/helpers/useLoads';
import { useNextPages } from '@/core/helpers/useNextPages';
import { store, useAppSelector } from '@/core/store/store';
import { isNewPlace } from '@/features/composer/state/composer';
import { getConversationUnreadCount } from '@/features/inbox/state/selectors';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import { getReloadSize, isLastPage } from '@/model/paging';
import { getTimeline } from '../state/actions';
import {
  getChatClears,
  getChatHelpers,
  getChatPage,
  getChatReach,
  getChatSize,
  getIsTimelineLoaded,
} from '../state/selectors';
import { useChatRoute } from './useChatRoute';

/**
 * Loads the timeline of a conversation: the newest entries, or the page of a search result, then older pages on demand.
 */
export function useChatTimeline(id: string) {
  const { page: startPage = 0 } = useChatRoute().params;
  const { isError } = useAppSelector((state) => getChatHelpers(state, id));
  const isLoaded = useAppSelector((state) => getIsTimelineLoaded(state, id));
  const page = useAppSelector((state) => getChatPage(state, id));
  // Two jumps can lead to the same page number, each to other entries.
  const clears = useAppSelector((state) => getChatClears(state, id));

  const { refresh, retry, track } = useLoads(
    (reason) => {
      const state = store.getState();
      // Do not refresh an older page, which a search has opened: new messages shift the platform's pages, so the same
      // number would bring other entries.
      const hasOlderPage = startPage > 0 && getIsTimelineLoaded(state, id);
      if (isNewPlace(id) || (hasOlderPage && reason !== 'first')) return;
      // Load all unread messages and one more entry, so that the list can show where the unread ones begin.
      const wanted = Math.max(getChatSize(state, id), getConversationUnreadCount(state, id) + 1);
      return store.dispatch(
        getTimeline({
          id,
          page: startPage,
          // The page of a search result was found for the usual size.
          size: startPage > 0 ? CS_V5_DEFAULT_SIZE_PER_PAGE : getReloadSize(wanted),
          keepPage: true,
        }),
      );
    },
    { key: `${id} ${startPage} ${clears}`, isQuiet: true },
  );

  const older = useNextPages({
    getReach: () => getChatReach(store.getState(), id),
    pageSize: CS_V5_DEFAULT_SIZE_PER_PAGE,
    loadPage: (next) => track(store.dispatch(getTimeline({ id, ...next }))),
  });

  return {
    isLoaded,
    isError,
    refresh,
    retry,
    ...older,
    isLastPage: isLastPage(page),
  };
}
