import type { SearchResultElement, TypesenseSearchCollection } from '@/model/search';

/** Where a search finds: what customers said, or what colleagues did. */
export type SearchPlace = 'inbox' | 'teamchat';

export type SearchArguments = {
  /** As it was typed. */
  query: string;
  workspaceGlobalId: string;
  /** Counted from 1. */
  page?: number;
  /** Searches only this conversation. */
  conversationId?: string;
};

/** "All" joins the lists in the order of the keys. */
export type ResultLists = Partial<Record<TypesenseSearchCollection, SearchResultElement[]>>;
