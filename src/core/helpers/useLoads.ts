import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNetworkState } from '@/platform/network';
import { forgetAnswers } from '../api/responseCache';
import { forgetAfter } from '../store/endings';
import { isAnswered, type Outcome } from '../store/loading';
import { cancelAllRequests } from './cancelAllRequests';
import { haptic } from './haptic';
import { useReturn } from './useReturn';

/**
 * "first": the screen has no data yet. "refresh": the user asked for it. "return": changes may have been missed,
 * because the app was in the background or the live connection was lost.
 */
export type LoadReason = 'first' | 'refresh' | 'return';

export type Load = Promise<Outcome> & { abort(): void };

type Options = {
  /** The screen's data is loaded again when the key changes. Nothing is loaded while it is empty. */
  key?: string;
  /** Do not cancel loads when another screen covers this one. */
  staysOnBlur?: boolean;
  /** False while the part of the screen that shows the data is closed. */
  isOpen?: boolean;
  /** Loads every time the screen is shown, not only the first time. */
  isEachTime?: boolean;
  /** Play no haptic feedback when the first load fails. */
  isQuiet?: boolean;
  /** The store has the data already, from another screen or an earlier visit. */
  isKnown?: boolean;
};

/** The loads that were answered since the workspace was opened: the store still has their data. */
const answered = new Set<string>();
forgetAfter('workspace', () => answered.clear());

/** Several hooks load by the same key, so the id also names the thunk: the outcome's type without its last word. */
const toLoadId = ({ type, meta }: Outcome, key: string) => type.replace(meta.requestStatus, key);

/**
 * Loads a screen's data when the screen appears, and again when the app comes back. Running loads are cancelled when
 * another screen covers this one. A first load that was cancelled or has failed starts again when the screen or the
 * network is back. `start` returns undefined when there is nothing to load.
 */
export function useLoads(
  start: (reason: LoadReason) => Load | undefined,
  { key = '', staysOnBlur = false, isOpen = true, isEachTime = false, isQuiet = false, isKnown = false }: Options,
) {
  const isFocused = useIsFocused();
  const isActive = isOpen && (isFocused || staysOnBlur);
  // The key for which a load has ended. Until then a list without rows must not look empty, even before the load begins
  // and when it was cancelled.
  const [endedKey, setEndedKey] = useState('');
  const isLoading = key !== '' && endedKey !== key;
  const [hasFailed, setHasFailed] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const loads = useRef<Load[]>([]);
  const loadedKey = useRef('');
  const isBehind = useRef(false);
  const isOffline = useNetworkState().isConnected === false;
  // Count only how often the network came back: that is a reason to load. When it is lost, running loads may still be
  // answered, so nothing is cancelled.
  const [network, setNetwork] = useState({ isOffline, returns: 0 });
  if (network.isOffline !== isOffline) setNetwork({ isOffline, returns: network.returns + (isOffline ? 0 : 1) });

  /** Registers a load, so that it is cancelled when the screen is left. */
  async function track(load: Load | undefined): Promise<Outcome | undefined> {
    if (!load) return;
    loads.current.push(load);
    const outcome = await load;
    loads.current = loads.current.filter((one) => one !== load);
    return outcome;
  }

  async function load(reason: LoadReason) {
    // True already now: when the connection returns, this load is cancelled and `enter` runs at once to make up for it.
    isBehind.current = true;
    const outcome = await track(start(reason));
    isBehind.current = outcome !== undefined && !isAnswered(outcome);
    if (outcome?.meta.requestStatus === 'fulfilled') {
      loadedKey.current = key;
      answered.add(toLoadId(outcome, key));
    }
    if (!outcome?.meta.aborted) {
      setEndedKey(key);
      setHasFailed(outcome !== undefined && loadedKey.current !== key);
    }
    return outcome;
  }

  function cancelAll() {
    cancelAllRequests(loads.current);
    setIsRefreshing(false);
  }

  async function loadFirst() {
    cancelAll();
    // If this load is cancelled, a return to the previous key must load again: the new one may have cleared its data.
    if (loadedKey.current !== key) loadedKey.current = '';
    setEndedKey('');
    setHasFailed(false);
    const outcome = await load('first');
    if (outcome?.meta.requestStatus !== 'rejected' || outcome.meta.aborted) return;
    if (!isQuiet) haptic.error();
    // The screen still shows the data of an earlier visit, which hides the failure.
    if (answered.has(toLoadId(outcome, key)) && !isAnswered(outcome)) void keepCatchingUp();
  }

  async function reload(isSilent: boolean) {
    if (!key) return;
    cancelAll();
    if (!isSilent) {
      setIsRefreshing(true);
      // The user wants to see what the platform has now.
      forgetAnswers();
    }
    const outcome = await load('refresh');
    if (!outcome?.meta.aborted) setIsRefreshing(false);
  }

  /**
   * Returns false while changes may still be missing. Also runs while a sheet covers
   * the screen, because the list stays visible below it.
   */
  async function catchUp(): Promise<boolean> {
    const outcome = await load('return');
    return !outcome || isAnswered(outcome);
  }

  const enter = useEffectEvent(() => {
    if (!key) return;
    if (loadedKey.current !== key) void loadFirst();
    else if (isBehind.current) void catchUp();
  });
  const leave = useEffectEvent(cancelAll);
  useEffect(() => {
    // Not already when the screen is left, because a return to the app may load the data in the meantime.
    if (isActive && isEachTime) loadedKey.current = '';
  }, [isActive, isEachTime]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key and the connection's return are reasons to load
  useEffect(() => {
    if (!isActive) return;
    enter();
    return () => leave();
  }, [isActive, key, network.returns]);

  const comeBack = useEffectEvent(() => {
    if (staysOnBlur && isOpen && hasFailed) void loadFirst();
  });
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);

  const keepCatchingUp = useReturn(() => (key ? catchUp() : undefined));

  return {
    /** The first load is under way, and there is nothing to show yet. */
    isLoading: isLoading && !isKnown,
    /** The latest first load has failed, and there is nothing to show. */
    hasFailed: hasFailed && !isKnown,
    isRefreshing,
    refresh: () => reload(false),
    refreshSilently: () => reload(true),
    retry: loadFirst,
    track,
  };
}
