import { ErrorMsg } from '@/core/api/ErrorMsg';
import { useLoads } from '@/core/helpers/useLoads';
import { type AppDispatch, type RootState, store, useAppSelector } from '@/core/store/store';
import type { PageLoad } from '@/core/store/timelines';
import { useNextPages } from '@/features/timeline/hooks/useNextPages';
import { getTranslator } from '@/i18n/getTranslator';
import type { Page } from '@/model/page';
import { TC_V2_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getReloadSize, isLastPage } from '@/model/paging';

type Outcome = { meta: { requestStatus: string; aborted?: boolean }; payload?: unknown };
type Load = Promise<Outcome> & { abort: () => void };

/** A list in the store that loads in pages: a chat, a thread, or the list of threads. */
type Source = {
  load: (page: PageLoad) => (dispatch: AppDispatch, getState: () => RootState, extra: unknown) => Load;
  getHelpers: (state: RootState, id: string) => { isLoading: boolean; isError: boolean; isLoaded: boolean };
  getPage: (state: RootState, id: string) => Page;
  getSize: (state: RootState, id: string) => number;
  getUnreadCount?: (state: RootState, id: string) => number;
  /** Called when the user cancels the error message of the first load. */
  leave: () => void;
};

/** Loads the newest items, and older pages on demand. Shows an error if the first load fails. */
export function usePagedTimeline(id: string, { load, getHelpers, getPage, getSize, getUnreadCount, leave }: Source) {
  const helpers = useAppSelector((state) => getHelpers(state, id));
  const page = useAppSelector((state) => getPage(state, id));

  const { isRefreshing, refresh, retry, track } = useLoads(
    (reason) => {
      const state = store.getState();
      // Load all unread items and one read item, so that the list can show where the unread ones begin.
      const unread = getUnreadCount?.(state, id) ?? 0;
      const size = getReloadSize(Math.max(getSize(state, id), unread + 1), PAGE_SIZE);
      const loading = store.dispatch(load({ id, page: 0, size, keepPage: true }));
      if (reason === 'first')
        void loading.then(({ meta, payload }) => {
          if (meta.requestStatus === 'rejected' && !meta.aborted)
            ErrorMsg.showWithRetry(getTranslator(), payload, () => void retry(), leave);
        });
      return loading;
    },
    { key: id, isQuiet: true },
  );
  const older = useNextPages({
    load: async (next) => {
      const loadPage = (older: number) => track(store.dispatch(load({ id, page: older, size: PAGE_SIZE })));
      // Deleted items shift the pages: then the last loaded page has items now that are not loaded. Load it again first.
      const reached = Math.floor(getSize(store.getState(), id) / PAGE_SIZE);
      const outcome = reached < next ? await loadPage(reached) : undefined;
      return outcome?.meta.requestStatus === 'rejected' ? outcome : loadPage(next);
    },
    getPage: () => getPage(store.getState(), id),
    getSize: () => getSize(store.getState(), id),
  });

  return { ...helpers, ...older, isRefreshing, refresh: () => void refresh(), retry, isLastPage: isLastPage(page) };
}
