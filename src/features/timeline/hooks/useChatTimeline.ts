import { useState } from 'react';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from '@/core/api/endpoints/pageSizes';
import { haptic } from '@/core/helpers/haptic';
import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { isShouldNotFetchConversationDetails } from '../logic/isShouldNotFetchConversationDetails';
import { getNextPage, getReloadSize, isLastPage } from '../logic/paging';
import { getTimeline } from '../state/actions';
import { getChatHelpers, getChatPage, getChatSize } from '../state/selectors';
import { useChatRoute } from './useChatRoute';

const PAST_THE_CACHE = { override: true, ttl: 0 };

/** Loads a conversation's timeline: the newest entries or the page of a search hit, then older pages on demand. */
export function useChatTimeline(id = '') {
  const { page: startPage = 0, isFromSearch = false } = useChatRoute().params;
  const { isLoading, isError } = useAppSelector((state) => getChatHelpers(state, id));
  const page = useAppSelector((state) => getChatPage(state, id));
  const [isLoadingNextPage, setIsLoadingNextPage] = useState(false);
  const [isNextPageError, setIsNextPageError] = useState(false);

  const { isRefreshing, refresh, retry, track } = useLoads(
    (reason) => {
      // A search hit is shown as it was found: a reload would bring the newest entries instead.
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

  /** Loads one page. Answers whether it brought nothing that was not shown before and there are more. */
  async function loadNextPage(): Promise<boolean> {
    const cursor = getChatPage(store.getState(), id);
    const shown = getChatSize(store.getState(), id);
    const next = getNextPage(startPage, cursor);
    const outcome = await track(store.dispatch(getTimeline({ id, page: next, size: CS_V5_DEFAULT_SIZE_PER_PAGE })));
    if (outcome?.meta.requestStatus !== 'fulfilled') {
      if (!outcome?.meta.aborted) haptic.error();
      setIsNextPageError(!outcome?.meta.aborted);
      return false;
    }
    const reached = getChatPage(store.getState(), id);
    const isFurther = getNextPage(startPage, reached) > next;
    return isFurther && !isLastPage(reached) && getChatSize(store.getState(), id) === shown;
  }

  async function next() {
    if (!id || isLoadingNextPage || isLastPage(page)) return;
    setIsLoadingNextPage(true);
    setIsNextPageError(false);
    // Messages that arrived since have moved older ones on: a whole page can be known already.
    while (await loadNextPage());
    setIsLoadingNextPage(false);
  }

  return {
    isLoading,
    isError,
    isRefreshing,
    refresh: async () => {
      if (!isFromSearch) await refresh();
    },
    retry,
    next,
    page,
    isLastPage: isLastPage(page),
    isLoadingNextPage,
    isNextPageError,
  };
}
