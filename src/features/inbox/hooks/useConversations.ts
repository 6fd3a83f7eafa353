import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { useReturn } from '@/core/helpers/useReturn';
import { getActor } from '@/core/session/Actor';
import { isAnswered } from '@/core/store/loading';
import { store, useAppSelector } from '@/core/store/store';
import { getEra } from '@/core/store/thunks';
import { refreshUnread } from '@/core/unread/refreshUnread';
import type { ConversationStatusValue } from '@/model/conversation';
import { CS_V4_DEFAULT_CONVERSATION_PAGE_SIZE as PAGE_SIZE } from '@/model/pageSizes';
import { hasNextPage, isLastPage } from '@/model/paging';
import { useNetworkState } from '@/platform/network';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../logic/listSettings';
import { fetchConversations } from '../state/actions';
import { getAppliedFilters } from '../state/filterSelectors';
import { selectFilteredConversations } from '../state/selectFilteredConversations';
import { getInboxHelperByStatus, getIsChanging } from '../state/selectors';
import { INBOX_PAGE } from '../state/tables';
import type { InboxFilters } from '../state/types';

/** Refreshes the list that the filters describe, or loads one more page of it. */
const load = (page?: number) =>
  store.dispatch(fetchConversations({ filters: getAppliedFilters(store.getState()), page }));

/**
 * Keeps the list of one status loaded: it loads when first shown, when the filters change and when the app returns to
 * the foreground. The lists of all tabs stay mounted, but only the one whose status is in the filters loads. Every tab
 * shows spam or trash when that is chosen; then only the visible tab loads.
 */
export function useConversations(status: ConversationStatusValue = 'OPEN', isInSight = true) {
  const filters = useAppSelector(getAppliedFilters);
  const isListed = filters.status === status && (isInSight || !NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status));
  const helper = useAppSelector((state) => getInboxHelperByStatus(state, status));
  const [isRefreshing, setIsRefreshing] = useState(false);
  /** The filters of the list to which further pages are being added. */
  const pagedFilters = useRef<InboxFilters>(undefined);
  /** How many rows the list had when it last asked for more. */
  const wantedAt = useRef(0);

  const getPage = () => getInboxHelperByStatus(store.getState(), status)?.page ?? INBOX_PAGE;
  const countShown = () => selectFilteredConversations(store.getState(), status).length;

  const followFilters = useEffectEvent(() => {
    if (!isListed) return;
    const request = load();
    void request.then(({ meta }) => {
      if (meta.requestStatus === 'rejected' && !meta.aborted) haptic.error();
    });
    return () => request.abort();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: loads again when one of them changes
  useEffect(() => followFilters(), [filters, status]);

  useReturn(async () => !isListed || isAnswered(await load()));

  const isOffline = useNetworkState().isConnected === false;
  const retryOnline = useEffectEvent(async () => {
    if (isOffline || !helper?.isError || !isListed) return;
    await load();
    // If a further page had failed, load it here: a user who is already at the end cannot scroll there to ask for it.
    if (countShown() > 0) void next();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the connection is the reason to try again
  useEffect(() => {
    void retryOnline();
  }, [isOffline]);

  // The user can close all loaded conversations at once. The others must follow, or the inbox would seem to be done.
  const isRunOut =
    useAppSelector((state) => selectFilteredConversations(state, status).length === 0) &&
    Boolean(helper && !helper.isError && hasNextPage(helper.page));
  // Before the platform has carried out the change, its pages still begin with the closed ones.
  const isChanging = useAppSelector(getIsChanging);
  const goOn = useEffectEvent(() => {
    if (isRunOut && !isChanging && !helper?.isLoading) void next();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: these decide whether to go on
  useEffect(() => goOn(), [isRunOut, isChanging, helper?.isLoading]);

  /** Returns how the load has ended. */
  async function refresh() {
    setIsRefreshing(true);
    // The rows show what colleagues have read since, and so must the counters.
    void refreshUnread(getActor().workspaceId);
    const outcome = await load();
    setIsRefreshing(false);
    return outcome;
  }

  /** Called whenever the list comes near its end, sometimes before the last load has ended. */
  async function next(): Promise<void> {
    if (!isListed) return;
    wantedAt.current = countShown();
    if (pagedFilters.current === filters) return;
    pagedFilters.current = filters;
    let isLoaded = true;
    let before = -1;
    const era = getEra();
    // As long as nothing is filtered, `filters` is the same object in all workspaces.
    const isCurrent = () => getAppliedFilters(store.getState()) === filters && getEra() === era;
    while (isLoaded && isCurrent() && hasNextPage(getPage()) && countShown() <= wantedAt.current) {
      const count = countShown();
      const following = getPage().next ?? 0;
      // Ask for the page after the rows shown, since some can have left the list. If the last page added no row, go on to
      // the following one. Never skip that: the list also shows conversations that were opened from further down.
      const page = count === before ? following : Math.min(Math.floor(count / PAGE_SIZE), following);
      before = count;
      isLoaded = (await load(page)).meta.requestStatus === 'fulfilled';
    }
    if (pagedFilters.current === filters) pagedFilters.current = undefined;
  }

  return {
    /** True before the first load begins, too: the list must not look empty then. */
    isLoading: isRunOut || (helper?.isLoading ?? true),
    isError: helper?.isError ?? false,
    page: helper?.page ?? INBOX_PAGE,
    isLoadingMore: Boolean(helper?.isLoading && !isLastPage(helper.page)),
    isRefreshing,
    refresh,
    next,
  };
}
