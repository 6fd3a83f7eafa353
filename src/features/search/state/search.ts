import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout, reset, resetsOn, signIn } from '@/core/store/lifecycle';
import { type RootState, root } from '@/core/store/store';
import type { SearchResultElement, TypesenseSearchCollection } from '@/model/search';
import { getSearchToken, searchInInbox } from './actions';
import type { ResultLists, SearchArguments } from './types';

type Answered = Pick<SearchArguments, 'query' | 'conversationId'> & { page: number; isLastPage: boolean };

export type SearchState = {
  /** The search of the inbox is open. */
  isActive: boolean;
  /** What stands in its search bar. */
  text: string;
  token?: string;
  isError: boolean;
  inbox: ResultLists;
  /** The search that the lists belong to. */
  answered?: Answered;
  /** The request for the first page that is on its way: answers to earlier ones come too late. */
  awaited?: string;
};

const initialState: SearchState = { isActive: false, text: '', isError: false, inbox: {} };

function dropResults(state: SearchState) {
  state.isError = false;
  state.inbox = {};
  delete state.answered;
  delete state.awaited;
}

function addPage(lists: ResultLists, page: ResultLists) {
  for (const [collection, found] of Object.entries(page) as [TypesenseSearchCollection, SearchResultElement[]][]) {
    const list = lists[collection] ?? [];
    const known = new Set(list.map(({ id }) => id));
    lists[collection] = [...list, ...found.filter(({ id }) => !known.has(id))];
  }
}

const isEmpty = (lists: ResultLists) => Object.values(lists).every((list) => list.length === 0);

export const search = createSlice({
  name: 'search',
  initialState,
  reducers: {
    setIsSearchActive: (state, { payload }: PayloadAction<boolean>) => {
      state.isActive = payload;
      if (!payload) state.text = '';
    },
    setSearchText: (state, { payload }: PayloadAction<string>) => {
      state.text = payload;
    },
    dropV2SearchData: dropResults,
  },
  extraReducers: (builder) => {
    resetsOn(builder, initialState, signIn.pending, logout.pending, reset.fulfilled);
    builder
      .addCase(getSearchToken.fulfilled, (state, { payload }) => {
        state.token = payload;
      })
      .addCase(searchInInbox.pending, (state, { meta: { arg, requestId } }) => {
        if (arg.page && arg.page > 1) return;
        state.awaited = requestId;
        state.isError = false;
      })
      .addCase(searchInInbox.fulfilled, (state, { payload, meta: { arg, requestId } }) => {
        const { query, conversationId, page = 1 } = arg;
        const { answered } = state;
        if (page > 1) {
          if (answered?.query !== query || answered.conversationId !== conversationId) return;
          addPage(state.inbox, payload);
        } else {
          if (state.awaited !== requestId) return;
          delete state.awaited;
          state.inbox = payload;
        }
        state.answered = { query, conversationId, page, isLastPage: isEmpty(payload) };
      })
      .addCase(searchInInbox.rejected, (state, { meta: { aborted, requestId } }) => {
        if (state.awaited !== requestId) return;
        delete state.awaited;
        state.isError = !aborted;
      });
  },
});

export const { setIsSearchActive, setSearchText, dropV2SearchData } = search.actions;

const NO_RESULTS: SearchResultElement[] = [];

export const getIsSearchActive = (state: RootState) => state.search.isActive;
export const getSearchText = (state: RootState) => state.search.text;
export const getTypesenseToken = (state: RootState) => state.search.token;
export const getIsSearchFailed = (state: RootState) => state.search.isError;
export const getAnsweredSearch = (state: RootState) => state.search.answered;
/** What the results on screen were found by. */
export const getSearchQuery = (state: RootState) => state.search.answered?.query ?? '';

const getAllResults = createSelector([(state: RootState) => state.search.inbox], (lists) =>
  Object.values(lists).flat(),
);

export type SearchTab = 'ALL' | TypesenseSearchCollection;

export const getInboxSearchResultsByCollection = (state: RootState, tab: SearchTab = 'ALL') =>
  tab === 'ALL' ? getAllResults(state) : (state.search.inbox[tab] ?? NO_RESULTS);

/** Whether there is anything to choose from. */
export const getIsInboxTabsVisible = (state: RootState) => !isEmpty(state.search.inbox);

search.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    search: SearchState;
  }
}
