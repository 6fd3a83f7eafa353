import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNetworkState } from '@/platform/network';
import { isOutcomeUnknown } from '../api/errors';
import { cancelAllRequests } from './cancelAllRequests';
import { haptic } from './haptic';
import { useReturn } from './useReturn';

/** "first": the screen needs the data. "return": the app or the live connection came back. */
export type LoadReason = 'first' | 'refresh' | 'return';

type Outcome = { meta: { requestStatus: string; aborted?: boolean }; payload?: unknown };
type Load = Promise<Outcome> & { abort(): void };

type Options = {
  /** Loads anew when it changes; nothing loads while it is empty. */
  key?: string;
  /** Goes on loading while another screen covers this one. */
  staysOnBlur?: boolean;
  /** The screen itself tells of a failed first load. */
  isQuiet?: boolean;
};

/**
 * Loads once the screen shows, and again whenever the app comes back. What is under way ends when another screen covers
 * this one. A first load that was cut off or has failed begins again when the screen or the connection is back.
 *
 * `start` answers nothing when there is nothing to load.
 */
export function useLoads(
  start: (reason: LoadReason) => Load | undefined,
  { key = '', staysOnBlur = false, isQuiet = false }: Options,
) {
  const [isLoading, setIsLoading] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const loads = useRef<Load[]>([]);
  const loadedKey = useRef('');
  const isBehind = useRef(false);
  const isActive = useIsFocused() || staysOnBlur;
  const isOffline = useNetworkState().isConnected === false;
  // Only the connection's return is a reason to load: when it goes, what is under way may still be answered.
  const [network, setNetwork] = useState({ isOffline, returns: 0 });
  if (network.isOffline !== isOffline) setNetwork({ isOffline, returns: network.returns + (isOffline ? 0 : 1) });

  /** Ends with the others when the screen is left. */
  async function track(load: Load | undefined): Promise<Outcome | undefined> {
    if (!load) return;
    loads.current.push(load);
    const outcome = await load;
    loads.current = loads.current.filter((one) => one !== load);
    return outcome;
  }

  async function load(reason: LoadReason) {
    const outcome = await track(start(reason));
    if (outcome?.meta.requestStatus === 'fulfilled') loadedKey.current = key;
    return outcome;
  }

  function cancelAll() {
    cancelAllRequests(loads.current);
    setIsLoading(false);
    setIsRefreshing(false);
  }

  async function loadFirst() {
    cancelAll();
    setIsLoading(true);
    const outcome = await load('first');
    // Whoever cut it off has set the state, perhaps for the next load.
    if (outcome?.meta.aborted) return;
    setIsLoading(false);
    if (outcome?.meta.requestStatus === 'rejected' && !isQuiet) haptic.error();
  }

  async function refresh(isSilent = false) {
    if (!key) return;
    cancelAll();
    if (!isSilent) setIsRefreshing(true);
    const outcome = await load('refresh');
    if (!outcome?.meta.aborted) setIsRefreshing(false);
  }

  /** False while something may still be missing. Also under a sheet, which can show the same. */
  async function catchUp(): Promise<boolean> {
    isBehind.current = true;
    const outcome = await load('return');
    const isRejected = outcome?.meta.requestStatus === 'rejected';
    // What the platform refuses it will go on refusing.
    isBehind.current = isRejected && (outcome.meta.aborted || isOutcomeUnknown(outcome.payload));
    return !isBehind.current;
  }

  const enter = useEffectEvent(() => {
    if (!key) return;
    if (loadedKey.current !== key) loadFirst();
    else if (isBehind.current) void catchUp();
  });
  const leave = useEffectEvent(cancelAll);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key and the connection's return are reasons to load
  useEffect(() => {
    if (!isActive) return;
    enter();
    return () => leave();
  }, [isActive, key, network.returns]);

  useReturn(() => (key ? catchUp() : undefined));

  return { isLoading, isRefreshing, refresh, retry: loadFirst, track };
}
