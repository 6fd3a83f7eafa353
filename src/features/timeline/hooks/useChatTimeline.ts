import { PAST_THE_CACHE } from '@/core/api/endpoints/cacheFor';
import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import { getReloadSize, isLastPage } from '@/model/paging';
import { isShouldNotFetchConversationDetails } from '../actions/isShouldNotFetchConversationDetails';
import { getTimeline } from '../state/actions';
import { getChatHelpers, getChatPage, getChatSize, getIsTimelineLoaded } from '../state/selectors';
import { useChatRoute } from './useChatRoute';
import { useNextPages } from './useNextPages';

/**
 * Loads the timeline of a conversation: the newest entries, or the page of a search result, then older pages on demand.
 */
export function useChatTimeline(id = '') {
  const { page: startPage = 0, isFromSearch = false } = useChatRoute().params;
  const { isLoading, isError } = useAppSelector((state) => getChatHelpers(state, id));
  const isLoaded = useAppSelector((state) => getIsTimelineLoaded(state, id));
  const page = useAppSelector((state) => getChatPage(state, id));

  const { isRefreshing, refresh, retry, track } = useLoads(
    (reason) => {
      // Do not refresh after a search: the newest entries would replace the page of the result.
      if (isShouldNotFetchConversationDetails(id) || (isFromSearch && reason !== 'first')) return;
      return store.dispatch(
        getTimeline({
          id,
          page: reason === 'first' ? startPage : 0,
          size: getReloadSize(getChatSize(store.getState(), id)),
          keepPage: true,
          cache: reason === 'refresh' ? PAST_THE_CACHE : undefined,
        }),
      );
    },
    { key: id && `${id} ${startPage}`, isQuiet: true },
  );

  const older = useNextPages({
    load: (next) => track(store.dispatch(getTimeline({ id, page: next, size: CS_V5_DEFAULT_SIZE_PER_PAGE }))),
    getPage: () => getChatPage(store.getState(), id),
    getSize: () => getChatSize(store.getState(), id),
    startPage,
  });

  return {
    isLoading,
    isLoaded,
    isError,
    isRefreshing,
    refresh: async () => {
      if (!isFromSearch) await refresh();
    },
    retry,
    ...older,
    next: async () => {
      if (id) await older.next();
    },
    page,
    isLastPage: isLastPage(page),
  };
}
