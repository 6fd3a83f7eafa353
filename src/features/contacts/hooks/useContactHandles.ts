import { useRef, useState } from 'react';
import { useDelayed } from '@/core/helpers/useDelayed';
import { useLoads } from '@/core/helpers/useLoads';
import { getListReach, loadFurther, type Paged, takePage } from '@/core/store/lists';
import { store } from '@/core/store/store';
import type { ContactHandleSearchResult } from '@/model/contact';
import { EMPTY_PAGE } from '@/model/page';
import { isLastPage, type PageRequest } from '@/model/paging';
import { getContactHandles } from '../state/newConversationActions';

const PAGE_SIZE = 50;
/** In ms. The search starts when nothing was typed for this time. */
const WAIT = 300;

type Found = Paged & { query: string; listed: string[]; handles: ContactHandleSearchResult[] };
const NOTHING: Found = { query: '', listed: [], handles: [], page: EMPTY_PAGE };

/** Searches contacts while the user types. The old results stay until the new ones have loaded. */
export function useContactHandles() {
  const [typed, setQuery] = useState('');
  const query = useDelayed(typed, WAIT);
  const [found, setFound] = useState(NOTHING);
  /** The same as `found`, but up to date for a load that begins before the next render. */
  const latest = useRef(NOTHING);
  const [failedQuery, setFailedQuery] = useState('');
  const isPaging = useRef(false);

  function load(place: PageRequest) {
    setFailedQuery('');
    const request = store.dispatch(getContactHandles({ q: query, ...place }));
    request.then((outcome) => {
      if (getContactHandles.fulfilled.match(outcome)) {
        const { handles, page } = outcome.payload;
        const known = latest.current.query === query ? latest.current : NOTHING;
        const rows = new Map([...known.handles, ...handles].map((one) => [one.contact.id, one]));
        const next = { ...known, query };
        const ids = handles.map(({ contact }) => contact.id);
        takePage(next, ids, page, place);
        next.handles = next.listed.flatMap((id) => rows.get(id) ?? []);
        latest.current = next;
        setFound(next);
      } else if (!outcome.meta.aborted) setFailedQuery(query);
    });
    return request;
  }

  const { refresh, retry, track } = useLoads(
    (reason) => load({ page: 0, size: reason === 'first' ? PAGE_SIZE : Math.max(PAGE_SIZE, found.listed.length) }),
    { key: query },
  );

  async function next() {
    if (isPaging.current || isLastPage(found.page) || found.query !== query) return;
    isPaging.current = true;
    await loadFurther(
      () => getListReach(latest.current),
      PAGE_SIZE,
      (further) => track(load(further)),
    );
    isPaging.current = false;
  }

  const isKnown = found.query === query;
  const isFailed = query !== '' && !isKnown && failedQuery === query;
  return {
    handles: query && !isFailed ? found.handles : NOTHING.handles,
    query,
    setQuery,
    next,
    refresh,
    retry,
    isLoading: query !== '' && !isKnown && !isFailed,
    isFailed,
  };
}
