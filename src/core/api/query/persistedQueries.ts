import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  type DehydratedState,
  dehydrate,
  hydrate,
  type Query,
  type QueryCacheNotifyEvent,
} from '@tanstack/react-query';
import { appVersion } from '@/platform/deviceInfo';
import { identity } from '@/platform/identity';
import { Logger } from '../../helpers/Logger';
import { QUERY_CLIENT } from './queryClient';

const STORAGE_KEY = 'corvaline-query-cache';
/** Older stored results are still shown at the start, but they count as outdated and are requested again. */
const FRESH_FOR = 24 * 60 * 60 * 1000;

type Stored = { appVersion: string; personId: string; queries: DehydratedState['queries'] };

/**
 * Hashes of the queries whose results are stored. A query stays in this set once any component asks for it with
 * `persist`; otherwise the component that appeared last would decide.
 */
const persisted = new Set<string>();
let writing = Promise.resolve();

const getPersonId = () => identity.getState().user?.sub;

/** Resolves when the identity service knows who is signed in. That needs no network. */
const whenPersonIsKnown = () =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (identity.getState().isLoading) return;
      stop();
      resolve();
    };
    const stop = identity.subscribe(check);
    check();
  });

async function write() {
  // Not by `status`: after a failed load the older result is still needed, to open the app offline.
  const shouldDehydrateQuery = ({ queryHash, state }: Query) => persisted.has(queryHash) && state.data !== undefined;
  const { queries } = dehydrate(QUERY_CLIENT, { shouldDehydrateQuery, shouldDehydrateMutation: () => false });
  const personId = getPersonId();
  if (!personId || queries.length === 0) return AsyncStorage.removeItem(STORAGE_KEY);
  const stored: Stored = { appVersion, personId, queries };
  return AsyncStorage.setItem(STORAGE_KEY, JSON.stringify(stored));
}

/** Writes one after the other. Each write takes the results of its own moment, so the last one stores the latest. */
function save() {
  writing = writing.then(write).catch((error) => Logger.warn('Query cache', 'Results were not stored', error));
  return writing;
}

function handleChange(event: QueryCacheNotifyEvent) {
  const { query } = event;
  const meta = 'observer' in event ? event.observer.options.meta : query.meta;
  const isNew = meta?.persist === true && !persisted.has(query.queryHash);
  if (isNew) persisted.add(query.queryHash);
  if (!persisted.has(query.queryHash)) return;
  const hasChanged =
    event.type === 'removed' ||
    (event.type === 'updated' && ['success', 'setState', 'invalidate'].includes(event.action.type));
  if (isNew || hasChanged) void save();
}

async function read() {
  const stored = JSON.parse((await AsyncStorage.getItem(STORAGE_KEY)) ?? 'null') as Stored | null;
  if (!stored) return;
  await whenPersonIsKnown();
  // Drop results of another app version, whose records may have other fields, and results of another user, who may
  // have signed in in a second browser tab.
  if (stored.appVersion !== appVersion || stored.personId !== getPersonId()) return;
  const isOld = (time: number) => Math.abs(Date.now() - time) > FRESH_FOR;
  const queries = stored.queries.map((query) => ({
    ...query,
    state: { ...query.state, isInvalidated: query.state.isInvalidated || isOld(query.state.dataUpdatedAt) },
  }));
  for (const { queryHash } of queries) persisted.add(queryHash);
  hydrate(QUERY_CLIENT, { mutations: [], queries });
}

async function start() {
  await read().catch((error) => Logger.warn('Query cache', 'Stored results were dropped', error));
  QUERY_CLIENT.getQueryCache().subscribe(handleChange);
  // Removes stored results that `read` has dropped.
  void save();
}

let started: Promise<void> | undefined;
let isDone = false;

/**
 * Puts stored results back into the cache and from then on stores every change. Runs once in a process, although the
 * provider may be mounted again after a crash.
 */
export function restoreQueries() {
  started ??= start().then(() => {
    isDone = true;
  });
  return started;
}

export const areQueriesRestored = () => isDone;

/** Removes all results from the cache and from the device, so that the next user does not see them. */
export function clearQueryCache() {
  QUERY_CLIENT.clear();
  return save();
}
