import { useDrawerStatus } from '@react-navigation/drawer';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { cancelAllRequests } from '@/core/helpers/cancelAllRequests';
import { haptic } from '@/core/helpers/haptic';
import { useAppState } from '@/core/helpers/useAppState';
import { store } from '@/core/store/store';
import { fetchInboxes } from '../state/actions';

type Load = ReturnType<ReturnType<typeof fetchInboxes>>;

/** Loads the inboxes whenever the drawer opens, and aborts the load when it closes. */
export function useDrawerInboxes() {
  const isOpen = useDrawerStatus() === 'open';
  const isFocused = useIsFocused();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const loads = useRef<Load[]>([]);

  async function load(): Promise<{ requestStatus: string; aborted?: boolean }> {
    const current = store.dispatch(fetchInboxes());
    loads.current.push(current);
    const { meta } = await current;
    loads.current = loads.current.filter((one) => one !== current);
    return meta;
  }

  function cancelAll() {
    cancelAllRequests(loads.current);
    setIsRefreshing(false);
  }

  async function refresh() {
    cancelAll();
    setIsRefreshing(true);
    const { aborted } = await load();
    // After an abort the next load may be running already, and has set this state.
    if (!aborted) setIsRefreshing(false);
  }

  const open = useEffectEvent(async () => {
    const { requestStatus, aborted } = await load();
    if (requestStatus === 'rejected' && !aborted) haptic.error();
  });
  const leave = useEffectEvent(cancelAll);
  useEffect(() => {
    if (!isOpen || !isFocused) return;
    void open();
    return () => leave();
  }, [isOpen, isFocused]);

  useAppState({ onApplicationWillEnterForeground: load });

  return { isRefreshing, refresh };
}
