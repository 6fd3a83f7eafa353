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
/** Older results still open the app, but are asked for again by the first who uses them. */
const FRESH_FOR = 24 * 60 * 60 * 1000;

type Stored = { appVersion: string; personId: string; queries: DehydratedState['queries'] };

/** One user of a query that asks for it is enough: the last one to appear would decide otherwise. */
const persisted = new Set<string>();
let writing = Promise.resolve();

const getPersonId = () => identity.getState().user?.sub;

/** Known soon after the start, without the network. */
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
  const shouldDehydrateQuery = (query: Query) => persisted.has(query.queryHash) && query.state.status === 'success';
  const { queries } = dehydrate(QUERY_CLIENT, { shouldDehydrateQuery, shouldDehydrateMutation: () => false });
  const personId = getPersonId();
  if (!personId || queries.length === 0) return AsyncStorage.removeItem(STORAGE_KEY);
  const stored: Stored = { appVersion, personId, queries };
  return AsyncStorage.setItem(STORAGE_KEY, JSON.stringify(stored));
}

/** One write after the other, each with the results of its moment, so that the last one is right. */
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
    event.type === 'removed' || (event.type === 'updated' && ['success', 'setState'].includes(event.action.type));
  if (isNew || hasChanged) void save();
}

async function read() {
  const stored = JSON.parse((await AsyncStorage.getItem(STORAGE_KEY)) ?? 'null') as Stored | null;
  if (!stored) return;
  await whenPersonIsKnown();
  // Another version of the app may expect other records. Another person can have signed in elsewhere, as in a second tab.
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
  // Leaves nothing behind that was not taken over.
  void save();
}

let started: Promise<void> | undefined;
let isDone = false;

/**
 * Puts the stored results back, then keeps the storage in step. What cannot be read is asked for anew. Once in a
 * process: the tree above may be drawn again after a crash.
 */
export function restoreQueries() {
  started ??= start().then(() => {
    isDone = true;
  });
  return started;
}

export const areQueriesRestored = () => isDone;

/** Forgets all results, also the stored ones: the next person or start must not see them. */
export function clearQueryCache() {
  QUERY_CLIENT.clear();
  return save();
}
