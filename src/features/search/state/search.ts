import { createSelector, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';
import { deleteContact } from '@/features/contacts/state/actions';
import { deleteConversations } from '@/features/inbox/state/batchActions';
import { deleteNote } from '@/features/timeline/state/noteActions';
import type { SearchResultElement, TypesenseSearchCollection } from '@/model/search';
import { byMatch } from '../logic/byMatch';
import { getInboxPlace, getSearchToken, searchInInbox, searchInTeamchat } from './actions';
import type { RankedResult, ResultLists, SearchArguments, SearchPlace } from './types';

type Answered = Pick<SearchArguments, 'query' | 'conversationId'> & {
  page: number;
  isLastPage: boolean;
  /** The user has deleted something since, which the results can still contain. */
  isOutdated?: boolean;
};

type Found = {
  lists: ResultLists;
  /** The search to which the results belong. */
  answered?: Answered;
  /** The id of the latest request for a first page. Answers to earlier requests are ignored. */
  awaited?: string;
  isError: boolean;
};

export type SearchState = {
  /** The place whose search is open. */
  activeIn?: SearchPlace;
  /** The text in the search bar. */
  text: string;
  token?: string;
  /** Each place has its own: a conversation opened from a result can be searched too, above the search of the inbox. */
  found: Record<SearchPlace, Found>;
};

const NOTHING: Found = { lists: {}, isError: false };
const initialState: SearchState = { text: '', found: { inbox: NOTHING, conversation: NOTHING, teamchat: NOTHING } };

/** Returns whether the page has new results. */
function addPage(lists: ResultLists, page: ResultLists) {
  let hasNew = false;
  for (const [collection, found] of Object.entries(page) as [TypesenseSearchCollection, RankedResult[]][]) {
    const list = lists[collection] ?? [];
    const known = new Set(list.map(({ id }) => id));
    const added = found.filter(({ id }) => !known.has(id));
    lists[collection] = [...list, ...added];
    hasNew ||= added.length > 0;
  }
  return hasNew;
}

const searches = [
  [searchInInbox, getInboxPlace],
  [searchInTeamchat, () => 'teamchat' as const],
] as const;

const isDeletion = isAnyOf(deleteContact.fulfilled, deleteConversations.fulfilled, deleteNote.fulfilled);

const isEmpty = (lists: ResultLists) => Object.values(lists).every((list) => list.length === 0);

export const search = createSlice({
  name: 'search',
  initialState,
  reducers: {
    /** `true` opens the search of the inbox; `false` closes the open one. */
    setIsSearchActive: (state, { payload }: PayloadAction<boolean | SearchPlace>) => {
      const next = payload === true ? 'inbox' : payload || undefined;
      if (next !== state.activeIn) state.text = '';
      state.activeIn = next;
    },
    setSearchText: (state, { payload }: PayloadAction<string>) => {
      state.text = payload;
    },
    /** Without a place it drops the results of all. */
    dropV2SearchData: (state, { payload: place }: PayloadAction<SearchPlace | undefined>) => {
      if (place) state.found[place] = NOTHING;
      else state.found = initialState.found;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getSearchToken.fulfilled, (state, { payload }) => {
      state.token = payload;
    });
    for (const [action, getPlace] of searches)
      builder
        .addCase(action.pending, (state, { meta: { arg, requestId } }) => {
          if (arg.page && arg.page > 1) return;
          Object.assign(state.found[getPlace(arg)], { awaited: requestId, isError: false });
        })
        .addCase(action.fulfilled, (state, { payload, meta: { arg, requestId } }) => {
          const { query, conversationId, page = 1 } = arg;
          const found = state.found[getPlace(arg)];
          const { answered } = found;
          let isLastPage: boolean;
          if (page > 1) {
            if (answered?.query !== query || answered.conversationId !== conversationId) return;
            isLastPage = !addPage(found.lists, payload);
          } else {
            if (found.awaited !== requestId) return;
            delete found.awaited;
            found.lists = payload;
            isLastPage = isEmpty(payload);
          }
          found.answered = { query, conversationId, page, isLastPage };
        })
        .addCase(action.rejected, (state, { meta: { arg, aborted, requestId } }) => {
          const found = state.found[getPlace(arg)];
          if (found.awaited !== requestId) return;
          delete found.awaited;
          found.isError = !aborted;
        });
    builder.addMatcher(isDeletion, (state) => {
      for (const { answered } of Object.values(state.found)) if (answered) answered.isOutdated = true;
    });
  },
});

export const { setIsSearchActive, setSearchText, dropV2SearchData } = search.actions;

const NO_RESULTS: SearchResultElement[] = [];

export const getIsSearchActive = (state: RootState) => state.search.activeIn === 'inbox';
export const getIsTeamchatSearchActive = (state: RootState) => state.search.activeIn === 'teamchat';
/** The text in the search bar of a place. It is empty while the search of another place is open. */
export const getSearchText = ({ search: { activeIn, text } }: RootState, place: SearchPlace = 'inbox') =>
  activeIn === place ? text : '';
export const getTypesenseToken = (state: RootState) => state.search.token;
export const getIsSearchFailed = (state: RootState, place: SearchPlace) => state.search.found[place].isError;
export const getAnsweredSearch = (state: RootState, place: SearchPlace) => state.search.found[place].answered;
/** The searched text to which the results belong. */
export const getSearchQuery = (state: RootState, place: SearchPlace) => getAnsweredSearch(state, place)?.query ?? '';

export type SearchTab = 'ALL' | TypesenseSearchCollection;

/** Creates selectors for the results of a place, by collection, and for whether there are any. */
function createResultSelectors(place: SearchPlace) {
  const getAll = createSelector([(state: RootState) => state.search.found[place].lists], (lists) =>
    Object.values(lists).flat().sort(byMatch),
  );
  return {
    getResults: (state: RootState, tab: SearchTab = 'ALL') =>
      tab === 'ALL' ? getAll(state) : (state.search.found[place].lists[tab] ?? NO_RESULTS),
    getHasResults: (state: RootState) => !isEmpty(state.search.found[place].lists),
  };
}

export const { getResults: getInboxSearchResultsByCollection, getHasResults: getIsInboxTabsVisible } =
  createResultSelectors('inbox');
export const { getResults: getConversationSearchResultsByCollection, getHasResults: getIsConversationTabsVisible } =
  createResultSelectors('conversation');
export const { getResults: getTeamchatSearchResultsByCollection, getHasResults: getIsTeamchatTabsVisible } =
  createResultSelectors('teamchat');

search.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    search: SearchState;
  }
}
