import { ErrorMsg } from '@/core/api/ErrorMsg';
import { type Load, useLoads } from '@/core/helpers/useLoads';
import { useNextPages } from '@/core/helpers/useNextPages';
import type { Reach } from '@/core/store/lists';
import { type AppDispatch, type RootState, store, useAppSelector } from '@/core/store/store';
import type { TimelineLoad } from '@/core/store/timelines';
import { useLeaveRoute } from '@/design/shared/useLeaveRoute';
import { getTranslator } from '@/i18n/getTranslator';
import type { Page } from '@/model/page';
import { TC_V2_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getReloadSize, isLastPage } from '@/model/paging';

/** A list in the store that loads in pages: a chat, a thread, or the list of threads. */
type Source = {
  load: (page: TimelineLoad) => (dispatch: AppDispatch, getState: () => RootState, extra: unknown) => Load;
  getHelpers: (state: RootState, id: string) => { isLoading: boolean; isError: boolean; isLoaded: boolean };
  getPage: (state: RootState, id: string) => Page;
  getSize: (state: RootState, id: string) => number;
  getReach: (state: RootState, id: string) => Reach;
  getUnreadCount?: (state: RootState, id: string) => number;
  /** Called when the user cancels the error message of the first load. By default that closes the screen. */
  leave?: () => void;
};

/** Loads the newest items, and older pages on demand. Shows an error if the first load fails. */
export function usePagedTimeline(
  id: string,
  { load, getHelpers, getPage, getSize, getReach, getUnreadCount, leave }: Source,
) {
  const helpers = useAppSelector((state) => getHelpers(state, id));
  const page = useAppSelector((state) => getPage(state, id));
  // Not `goBack`: the thread of a deleted message closes by itself, and the chat below it must stay open.
  const closeScreen = useLeaveRoute();

  // The connection can return while the error message is still open.
  const leaveUnlessLoaded = () => getHelpers(store.getState(), id).isLoaded || (leave ?? closeScreen)();

  const { isLoading, hasFailed, refresh, retry, track } = useLoads(
    (reason) => {
      const state = store.getState();
      // Load all unread items and one read item, so that the list can show where the unread ones begin. After a return
      // their count is outdated, so load as many as possible.
      const unread = getUnreadCount?.(state, id) ?? 0;
      const isOutdated = reason === 'return' && getUnreadCount !== undefined;
      const wanted = isOutdated ? Number.POSITIVE_INFINITY : Math.max(getSize(state, id), unread + 1);
      const size = getReloadSize(wanted, PAGE_SIZE);
      const loading = store.dispatch(load({ id, page: 0, size, keepPage: true }));
      if (reason === 'first')
        void loading.then(({ meta, payload }) => {
          if (meta.requestStatus === 'rejected' && !meta.aborted)
            ErrorMsg.showWithRetry(getTranslator(), payload, () => void retry(), leaveUnlessLoaded);
        });
      return loading;
    },
    { key: id, isQuiet: true },
  );
  const older = useNextPages({
    getReach: () => getReach(store.getState(), id),
    pageSize: PAGE_SIZE,
    loadPage: (next) => track(store.dispatch(load({ id, ...next }))),
  });

  return {
    ...helpers,
    ...older,
    /** Whether the newest items have been loaded since the screen was opened. Those of an earlier visit can be outdated. */
    isCurrent: !isLoading && !hasFailed,
    refresh,
    retry,
    isLastPage: isLastPage(page),
  };
}
