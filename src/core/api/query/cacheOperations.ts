import type { Query } from '@tanstack/react-query';
import type { ApiClient } from './ApiClient';
import { createKey, createScopeKey, getKeyParams } from './queryKeys';

/** The cache, and the workspace whose results are meant. */
type CacheClient = Pick<ApiClient, 'queryClient' | 'workspaceId'>;
type Updater<Data> = (current: Data | undefined) => Data | undefined;

/**
 * Functions that read and change the cached results of one endpoint, always within the workspace of the given client.
 */
export function createCacheOperations<Data, Params extends object>(name: string) {
  return {
    createCacheKey: (workspaceId?: string, params?: Params) => createKey(name, workspaceId, params),

    getQueryData: ({ queryClient, workspaceId }: CacheClient, params?: Params) =>
      queryClient.getQueryData<Data>(createKey(name, workspaceId, params)),

    /** If the updater returns undefined, the entry stays as it is. */
    setQueryData({ queryClient, workspaceId }: CacheClient, params: Params | undefined, change: Data | Updater<Data>) {
      queryClient.setQueryData<Data>(createKey(name, workspaceId, params), change);
    },

    /** Changes every cached result whose parameters include the given ones; without parameters, all of them. */
    setQueriesData(
      { queryClient, workspaceId }: CacheClient,
      params: Partial<Params> | undefined,
      change: Updater<Data>,
    ) {
      queryClient.setQueriesData<Data>({ queryKey: createKey(name, workspaceId, params) }, (current) =>
        // An entry that is still loading has no data yet.
        current === undefined ? undefined : change(current),
      );
    },

    /** Ignores the answers of the loads under way. The present results stay. */
    cancelQueries: ({ queryClient, workspaceId }: CacheClient) =>
      queryClient.cancelQueries({ queryKey: createScopeKey(name, workspaceId) }),

    invalidateQueries(
      { queryClient, workspaceId }: CacheClient,
      predicate?: (query: Query, params: Params) => boolean,
    ) {
      const isMeant = (query: Query) => !predicate || predicate(query, getKeyParams<Params>(query.queryKey));
      const queryKey = createScopeKey(name, workspaceId);
      // An invalidation only begins a load again if the query has data already. Otherwise the load under way would go on,
      // and its answer can be older than the change.
      void queryClient.cancelQueries({ queryKey, predicate: (one) => one.state.data === undefined && isMeant(one) });
      return queryClient.invalidateQueries({ queryKey, predicate: isMeant });
    },
  };
}
