import { useRef, useState } from 'react';
import { useDelayed } from '@/core/helpers/useDelayed';
import { useLoads } from '@/core/helpers/useLoads';
import { useNextPages } from '@/core/helpers/useNextPages';
import { getListReach, type Paged, takePage } from '@/core/store/lists';
import { store } from '@/core/store/store';
import type { ContactHandleSearchResult } from '@/model/contact';
import { EMPTY_PAGE } from '@/model/page';
import type { PageRequest } from '@/model/paging';
import { getContactHandles } from '../state/newConversationActions';

const PAGE_SIZE = 50;

type Found = Paged & { query: string; listed: string[]; handles: ContactHandleSearchResult[] };
const NOTHING: Found = { query: '', listed: [], handles: [], page: EMPTY_PAGE };

/** Searches contacts while the user types. The old results stay until the new ones have loaded. */
export function useContactHandles() {
  const [typed, setQuery] = useState('');
  const query = useDelayed(typed);
  const [found, setFound] = useState(NOTHING);
  /** The same as `found`, but up to date for a load that begins before the next render. */
  const latest = useRef(NOTHING);
  const [failedQuery, setFailedQuery] = useState('');

  /** Before the new results have loaded, there is nothing to which a page could be added. */
  const getKnown = () => (latest.current.query === query ? latest.current : NOTHING);

  function load(place: PageRequest) {
    setFailedQuery('');
    const request = store.dispatch(getContactHandles({ q: query, ...place }));
    request.then((outcome) => {
      if (getContactHandles.fulfilled.match(outcome)) {
        const { handles, page } = outcome.payload;
        const known = getKnown();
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

  const { isLoading, refresh, retry, track } = useLoads(
    (reason) => load({ page: 0, size: reason === 'first' ? PAGE_SIZE : Math.max(PAGE_SIZE, found.listed.length) }),
    // Each time: the form above the search may have added the wanted contact, or learnt that a colleague has.
    { key: query, isEachTime: true },
  );

  const { next } = useNextPages({
    getReach: () => getListReach(getKnown()),
    pageSize: PAGE_SIZE,
    loadPage: (further) => track(load(further)),
    isQuiet: true,
  });

  const isKnown = found.query === query;
  // An answer without a match can be outdated, so it must not hide that the search is running again or has failed.
  const hasNoMatch = query !== '' && (!isKnown || found.handles.length === 0);
  const hasFailed = hasNoMatch && failedQuery === query;
  return {
    handles: query && !hasFailed ? found.handles : NOTHING.handles,
    query,
    setQuery,
    next: async () => (isKnown ? next() : undefined),
    refresh,
    retry,
    isLoading: hasNoMatch && !hasFailed && (isLoading || !isKnown),
    hasFailed,
  };
}
