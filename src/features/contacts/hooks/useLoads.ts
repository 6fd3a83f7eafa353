import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cancelAllRequests } from '@/core/helpers/cancelAllRequests';
import { haptic } from '@/core/helpers/haptic';
import { useAppState } from '@/core/helpers/useAppState';

type Outcome = { meta: { requestStatus: string; aborted?: boolean } };
type Load = Promise<Outcome> & { abort(): void };

type Options = {
  /** Loads anew when it changes; nothing loads while it is empty. */
  key?: string;
  /** Goes on loading while another screen covers this one. */
  staysOnBlur?: boolean;
};

/** Loads once the screen shows and whenever the app comes back. Only the first load of a key tells of a failure. */
export function useLoads(start: () => Load, { key = '', staysOnBlur = false }: Options) {
  const [isLoading, setIsLoading] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const loads = useRef<Load[]>([]);
  const loadedKey = useRef('');
  const isActive = useIsFocused() || staysOnBlur;

  function load() {
    const request = start();
    loads.current.push(request);
    return request;
  }

  const loadFirst = useEffectEvent(async () => {
    // A first load that a sheet has cut off begins again when the screen is back.
    if (!key || loadedKey.current === key) return;
    cancelAllRequests(loads.current);
    loads.current = [];
    setIsLoading(true);
    const { meta } = await load();
    if (meta.aborted) return;
    loadedKey.current = key;
    setIsLoading(false);
    if (meta.requestStatus === 'rejected') haptic.error();
  });
  const leave = useEffectEvent(() => {
    if (staysOnBlur) return;
    cancelAllRequests(loads.current);
    setIsLoading(false);
    setIsRefreshing(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new key is a reason to load
  useEffect(() => {
    if (!isActive) return;
    loadFirst();
    return () => leave();
  }, [isActive, key]);

  useAppState({
    onApplicationWillEnterForeground: () => {
      if (key) load();
    },
  });

  async function refresh(isSilent = false) {
    if (!key) return;
    cancelAllRequests(loads.current);
    if (!isSilent) setIsRefreshing(true);
    await load();
    if (!isSilent) setIsRefreshing(false);
  }

  return { isLoading, isRefreshing, refresh };
}
