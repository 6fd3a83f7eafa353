import type { SearchResultElement, TypesenseSearchCollection } from '@/model/search';

/** The inbox with all about customers, one of its conversations, or the team chat. */
export type SearchPlace = 'inbox' | 'conversation' | 'teamchat';

/** Whose results they are: "inbox", "teamchat" or the id of the searched conversation. */
export type SearchKey = string;

export type SearchArguments = {
  /** The typed text without spaces at its ends. */
  query: string;
  workspaceGlobalId: string;
  /** The first page is 1. */
  page?: number;
  /** Searches only this conversation. */
  conversationId?: string;
};

/** A higher `score` is a better match. */
export type RankedResult = SearchResultElement & { score: number };

/** The order of the keys matters: results with equal scores are listed in this order. */
export type ResultLists = Partial<Record<TypesenseSearchCollection, RankedResult[]>>;
