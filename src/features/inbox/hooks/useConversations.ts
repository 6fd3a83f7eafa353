import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cancelAllRequests } from '@/core/helpers/cancelAllRequests';
import { haptic } from '@/core/helpers/haptic';
import { useReturn } from '@/core/helpers/useReturn';
import { store, useAppSelector } from '@/core/store/store';
import type { ConversationStatusValue } from '@/model/conversation';
import { CS_V4_DEFAULT_CONVERSATION_PAGE_SIZE as PAGE_SIZE } from '@/model/pageSizes';
import { hasNextPage } from '@/model/paging';
import { useNetworkState } from '@/platform/network';
import { isSensitiveFilterChanged } from '../logic/isSensitiveFilterChanged';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../logic/listSettings';
import { fetchConversations, type ListLoad } from '../state/actions';
import { eraser, FETCH_CONVERSATIONS_NAME } from '../state/eraser';
import { getAppliedFilters, getFlatFilters } from '../state/filterSelectors';
import { selectFilteredConversations } from '../state/selectFilteredConversations';
import { getInboxHelperByStatus } from '../state/selectors';
import { INBOX_PAGE } from '../state/tables';
import type { InboxFilters } from '../state/types';

/**
 * Keeps the list of one status loaded: from its first show on, after a change of the filters and whenever the app
 * comes back. Lists of other tabs stay mounted; they load when the filters name their status. Spam and trash are in all
 * of them at once: there only the tab in sight loads.
 */
export function useConversations(status: ConversationStatusValue = 'OPEN', isInSight = true) {
  const filters = useAppSelector(getAppliedFilters);
  const isListed = filters.status === status && (isInSight || !NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status));
  const helper = useAppSelector((state) => getInboxHelperByStatus(state, status));
  const [isRefreshing, setIsRefreshing] = useState(false);
  const loads = useRef<{ abort(): void }[]>([]);
  const lastFilters = useRef<InboxFilters>(undefined);
  const countAfterLoad = useRef(0);
  const isPaging = useRef(false);
  const countBeforePage = useRef(0);
  const isNextWanted = useRef(false);

  const getPage = () => getInboxHelperByStatus(store.getState(), status)?.page ?? INBOX_PAGE;
  const countShown = () => selectFilteredConversations(store.getState(), status).length;

  async function load(options: ListLoad) {
    const request = store.dispatch(
      fetchConversations({ filters: getFlatFilters(store.getState()), keepData: true, ...options }),
    );
    loads.current.push(request);
    const outcome = await request;
    loads.current = loads.current.filter((one) => one !== request);
    countAfterLoad.current = countShown();
    return outcome;
  }

  const followFilters = useEffectEvent(async () => {
    const isSensitive = isSensitiveFilterChanged(filters, lastFilters.current);
    lastFilters.current = filters;
    if (isListed || isSensitive) cancelAllRequests(loads.current);
    if (!isListed) return;
    const { meta } = await load({ keepData: !isSensitive, refresh: true });
    if (meta.requestStatus === 'rejected' && !meta.aborted) haptic.error();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are what is followed
  useEffect(() => {
    followFilters();
  }, [filters, status]);

  useReturn(async () => !isListed || (await load({ refresh: true })).meta.requestStatus === 'fulfilled');

  const isOffline = useNetworkState().isConnected === false;
  const retryOnline = useEffectEvent(async () => {
    if (isOffline || !helper?.isError || !isListed) return;
    await load({ refresh: true });
    // Perhaps it was a further page that had failed: the list does not ask for it again.
    if (countShown() > 0) next();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the connection is the reason to try again
  useEffect(() => {
    retryOnline();
  }, [isOffline]);

  /** Tells whether it worked. Another load in its place is no failure. */
  async function refresh(): Promise<boolean> {
    setIsRefreshing(true);
    eraser[FETCH_CONVERSATIONS_NAME].erase(true);
    cancelAllRequests(loads.current);
    const { meta } = await load({ refresh: true });
    setIsRefreshing(false);
    return meta.requestStatus === 'fulfilled' || meta.aborted;
  }

  async function next(): Promise<void> {
    if (!isListed) return;
    const count = countShown();
    // The list asks once for each of its lengths, also for the new one before this load has quite ended.
    if (isPaging.current) {
      isNextWanted.current = count !== countBeforePage.current;
      return;
    }
    isPaging.current = true;
    isNextWanted.current = false;
    countBeforePage.current = count;
    let isLoaded = true;
    // A page can hold nothing new. A list that does not grow would never ask for the one behind it.
    while (isLoaded && hasNextPage(getPage()) && countShown() <= count) {
      // Rows that have left the list since its last load have moved up, on the platform too, those not loaded yet.
      const left = Math.max(0, countAfterLoad.current - countShown());
      const page = Math.max(0, (getPage().next ?? 0) - Math.ceil(left / PAGE_SIZE));
      isLoaded = (await load({ page })).meta.requestStatus === 'fulfilled';
    }
    isPaging.current = false;
    if (isNextWanted.current) return next();
  }

  return {
    /** Also until the first load has begun. */
    isLoading: helper?.isLoading ?? true,
    isError: helper?.isError ?? false,
    page: helper?.page ?? INBOX_PAGE,
    isLoadingNextPage: Boolean(helper?.isLoading && hasNextPage(helper.page)),
    isRefreshing,
    refresh,
    next,
  };
}
