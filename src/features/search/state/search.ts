import { createSelector, createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';
import { deleteContact } from '@/features/contacts/state/actions';
import { deleteConversations } from '@/features/inbox/state/batchActions';
import { deleteChat, removeMembersFromGroup, updateGroupMembers } from '@/features/teamchat/state/chatActions';
import { deleteMessage } from '@/features/teamchat/state/messageActions';
import { deleteNote } from '@/features/timeline/state/noteActions';
import type { SearchResultElement, TypesenseSearchCollection } from '@/model/search';
import { byMatch } from '../logic/byMatch';
import { getSearchToken, searchInInbox, searchInTeamchat } from './actions';
import type { RankedResult, ResultLists, SearchArguments, SearchKey, SearchPlace } from './types';

type Answered = Pick<SearchArguments, 'query'> & {
  page: number;
  isLastPage: boolean;
  /** The user has since deleted something, or left a group, which the results can still contain. */
  isOutdated?: boolean;
};

type Found = {
  lists: ResultLists;
  /** The search to which the results belong. */
  answered?: Answered;
  /** The id of the latest request for a first page. Answers to earlier requests are ignored. */
  awaited?: string;
  /** The searched text, if the latest search has failed. */
  failedQuery?: string;
};

type SearchState = {
  /** The place whose search is open. */
  activeIn?: SearchPlace;
  /** The text in the search bar. */
  text: string;
  /** The id of the result that is being opened. */
  opening?: string;
  token?: string;
  /** Each search has its own: a conversation opened from a result can be searched too, above the search of the inbox. */
  found: Partial<Record<SearchKey, Found>>;
};

const NOTHING: Found = { lists: {} };
const initialState: SearchState = { text: '', found: {} };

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
  [searchInInbox, ({ conversationId }: SearchArguments): SearchKey => conversationId ?? 'inbox'],
  [searchInTeamchat, (): SearchKey => 'teamchat'],
] as const;

const isDeletion = isAnyOf(
  deleteContact.fulfilled,
  deleteConversations.fulfilled,
  deleteNote.fulfilled,
  deleteMessage.fulfilled,
  deleteChat.fulfilled,
  removeMembersFromGroup.fulfilled,
  updateGroupMembers.fulfilled,
);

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
    /** `undefined` gives up opening a result. */
    setOpening: (state, { payload }: PayloadAction<string | undefined>) => {
      state.opening = payload;
    },
    /** Without a key it drops the results of all searches. */
    dropV2SearchData: (state, { payload: key }: PayloadAction<SearchKey | undefined>) => {
      if (key) delete state.found[key];
      else state.found = {};
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getSearchToken.fulfilled, (state, { payload }) => {
      state.token = payload;
    });
    for (const [action, getKey] of searches)
      builder
        .addCase(action.pending, (state, { meta: { arg, requestId } }) => {
          if (arg.page && arg.page > 1) return;
          state.found[getKey(arg)] = {
            ...(state.found[getKey(arg)] ?? NOTHING),
            awaited: requestId,
            failedQuery: undefined,
          };
        })
        .addCase(action.fulfilled, (state, { payload, meta: { arg, requestId } }) => {
          const { query, page = 1 } = arg;
          const found = state.found[getKey(arg)];
          if (!found) return;
          if (page > 1) {
            // `isOutdated` stays: what was deleted can still be on the pages before.
            if (found.answered?.query === query)
              Object.assign(found.answered, { page, isLastPage: !addPage(found.lists, payload) });
            return;
          }
          if (found.awaited !== requestId) return;
          delete found.awaited;
          found.lists = payload;
          found.answered = { query, page, isLastPage: isEmpty(payload) };
        })
        .addCase(action.rejected, (state, { meta: { arg, aborted, requestId } }) => {
          const found = state.found[getKey(arg)];
          if (found?.awaited !== requestId) return;
          delete found.awaited;
          if (!aborted) found.failedQuery = arg.query;
        });
    builder.addMatcher(isDeletion, (state) => {
      for (const found of Object.values(state.found)) if (found?.answered) found.answered.isOutdated = true;
    });
  },
});

export const { setIsSearchActive, setSearchText, setOpening, dropV2SearchData } = search.actions;

const NO_RESULTS: SearchResultElement[] = [];

export const getIsSearchActive = (state: RootState) => state.search.activeIn === 'inbox';
export const getIsTeamchatSearchActive = (state: RootState) => state.search.activeIn === 'teamchat';
/** The text in the search bar of a place. It is empty while the search of another place is open. */
export const getSearchText = ({ search: { activeIn, text } }: RootState, place: SearchPlace = 'inbox') =>
  activeIn === place ? text : '';
export const getIsOpening = (state: RootState, id: string) => state.search.opening === id;
export const getTypesenseToken = (state: RootState) => state.search.token;

const getFound = (state: RootState, key: SearchKey) => state.search.found[key] ?? NOTHING;
const getLists = (state: RootState, key: SearchKey) => getFound(state, key).lists;

export const getFailedQuery = (state: RootState, key: SearchKey) => getFound(state, key).failedQuery;
export const getAnsweredSearch = (state: RootState, key: SearchKey) => getFound(state, key).answered;
/** The searched text to which the results belong. */
export const getSearchQuery = (state: RootState, key: SearchKey) => getAnsweredSearch(state, key)?.query ?? '';

export type SearchTab = 'ALL' | TypesenseSearchCollection;

const getAllResults = createSelector([getLists], (lists) => Object.values(lists).flat().sort(byMatch));

const getResults = (state: RootState, key: SearchKey, tab: SearchTab): SearchResultElement[] =>
  tab === 'ALL' ? getAllResults(state, key) : (getLists(state, key)[tab] ?? NO_RESULTS);

/** The results in the inbox or in one conversation (`key`): those of one collection, or all. */
export const getInboxSearchResultsByCollection = (state: RootState, tab: SearchTab = 'ALL', key: SearchKey = 'inbox') =>
  getResults(state, key, tab);
export const getTeamchatSearchResultsByCollection = (state: RootState, tab: SearchTab = 'ALL') =>
  getResults(state, 'teamchat', tab);

export const getIsInboxTabsVisible = (state: RootState, key: SearchKey) => !isEmpty(getLists(state, key));
export const getIsTeamchatTabsVisible = (state: RootState) => !isEmpty(getLists(state, 'teamchat'));

search.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    search: SearchState;
  }
}
