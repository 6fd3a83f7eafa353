import type { SearchResultElement, TypesenseSearchCollection } from '@/model/search';

/** Where a search finds: what customers said, or what colleagues did. */
export type SearchPlace = 'inbox' | 'teamchat';

export type SearchArguments = {
  /** As it was typed, without blanks around it. */
  query: string;
  workspaceGlobalId: string;
  /** Counted from 1. */
  page?: number;
  /** Searches only this conversation. */
  conversationId?: string;
};

/** `score`: how well it matches. */
export type RankedResult = SearchResultElement & { score: number };

/** Of equal matches in different lists, "all" begins with those of the first key. */
export type ResultLists = Partial<Record<TypesenseSearchCollection, RankedResult[]>>;
