import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { cancelAllRequests } from '@/core/helpers/cancelAllRequests';
import { haptic } from '@/core/helpers/haptic';
import { useAbortedPage } from '@/core/helpers/useAbortedPage';
import { useDelayed } from '@/core/helpers/useDelayed';
import { getWorkspaceGlobalId } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { useNetworkState } from '@/platform/network';
import { searchInInbox, searchInTeamchat } from '../state/actions';
import { dropV2SearchData, getAnsweredSearch, getFailedQuery } from '../state/search';
import type { SearchPlace } from '../state/types';

/** "blank": the search bar is empty. */
export type SearchStatus = 'blank' | 'searching' | 'failed' | 'found';

/** How long the typing has to rest before a search starts, in ms. */
const PAUSE = 500;

const searches = {
  inbox: searchInInbox,
  conversation: searchInInbox,
  teamchat: searchInTeamchat,
} satisfies Record<SearchPlace, unknown>;

/** Searches while the user types. The results stay while another screen covers them. */
export function useSearch(place: SearchPlace, typed: string, conversationId?: string) {
  // Phone keyboards add a space after a completed word.
  const text = typed.trim();
  const query = useDelayed(text, PAUSE);
  const workspaceGlobalId = useAppSelector(getWorkspaceGlobalId);
  const key = conversationId ?? place;
  const answered = useAppSelector((state) => getAnsweredSearch(state, key));
  const failedQuery = useAppSelector((state) => getFailedQuery(state, key));
  const isFocused = useIsFocused();
  const isOffline = useNetworkState().isConnected === false;
  const loads = useRef<{ abort(): void }[]>([]);
  /** The results to which a further page is being added. They are a new object after each page. */
  const pagedFrom = useRef<typeof answered>(undefined);

  const isBlank = !text;
  const isSettled = text === query;
  const isAnswered = answered?.query === text;
  const isOutdated = answered?.isOutdated;

  async function load(page: number) {
    if (!workspaceGlobalId) return;
    const request = store.dispatch(searches[place]({ query: text, workspaceGlobalId, conversationId, page }));
    loads.current.push(request);
    const outcome = await request;
    loads.current = loads.current.filter((one) => one !== request);
    if (outcome.meta.requestStatus === 'rejected' && !outcome.meta.aborted) haptic.error();
    return outcome;
  }

  const start = useEffectEvent(() => {
    if (!isAnswered || isOutdated) void load(1);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: searches again when one of them changes
  useEffect(() => {
    if (isBlank || !isSettled || !isFocused) return;
    start();
    return () => cancelAllRequests(loads.current);
  }, [isBlank, isSettled, isFocused, query, conversationId, workspaceGlobalId, isOffline, isOutdated]);

  useEffect(() => {
    if (isBlank) store.dispatch(dropV2SearchData(key));
  }, [isBlank, key]);

  const repeatIfAborted = useAbortedPage(next, () => answered);

  async function next() {
    // The list asks once, as soon as a page has arrived. That is slightly before the load of this page has ended here.
    if (!isAnswered || answered.isLastPage || pagedFrom.current === answered) return;
    pagedFrom.current = answered;
    const outcome = await load(answered.page + 1);
    if (pagedFrom.current === answered) pagedFrom.current = undefined;
    repeatIfAborted(outcome);
  }

  const getStatus = (): SearchStatus => {
    if (isBlank) return 'blank';
    if (isAnswered) return 'found';
    return failedQuery === text ? 'failed' : 'searching';
  };
  return { key, status: getStatus(), next, retry: () => load(1) };
}
