import { useRef, useState } from 'react';
import { useDelayed } from '@/core/helpers/useDelayed';
import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import type { ContactHandleSearchResult } from '../logic/newConversation';
import { getContactHandles } from '../state/newConversationActions';

const PAGE_SIZE = 50;
const TYPING = 300;

type Found = { query: string; handles: ContactHandleSearchResult[]; pages: number; hasMore: boolean };
const NOTHING: Found = { query: '', handles: [], pages: 0, hasMore: false };

function append(known: ContactHandleSearchResult[], more: ContactHandleSearchResult[]) {
  const ids = new Set(known.map(({ contact }) => contact.id));
  return [...known, ...more.filter(({ contact }) => !ids.has(contact.id))];
}

/** Searches contacts while the user types. The old results stay until the new ones have loaded. */
export function useContactHandles() {
  const [typed, setQuery] = useState('');
  const query = useDelayed(typed, TYPING);
  const [found, setFound] = useState(NOTHING);
  const [failedQuery, setFailedQuery] = useState('');
  const isPaging = useRef(false);

  /** Loads `count` pages from `page` on in one request. More than one only works from the first page. */
  function load(page: number, count: number) {
    setFailedQuery('');
    const size = count > 1 ? count * PAGE_SIZE : undefined;
    const request = store.dispatch(getContactHandles({ q: query, page, size }));
    request.then((outcome) => {
      if (getContactHandles.fulfilled.match(outcome)) {
        const { handles, page: cursor } = outcome.payload;
        setFound((known) => ({
          query,
          handles: page > 0 ? append(known.handles, handles) : handles,
          pages: page + count,
          hasMore: cursor.next !== null,
        }));
      } else if (!outcome.meta.aborted) setFailedQuery(query);
    });
    return request;
  }

  const { refresh, retry, track } = useLoads((reason) => load(0, reason === 'first' ? 1 : Math.max(1, found.pages)), {
    key: query,
  });

  async function next() {
    if (isPaging.current || !found.hasMore || found.query !== query) return;
    isPaging.current = true;
    await track(load(found.pages, 1));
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
