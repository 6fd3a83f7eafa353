import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Outcome } from '../store/loading';

/**
 * A list asks for the same page again only when the user scrolls on. So if that load is aborted, for example by a sheet
 * over the screen, this calls `next` again when the screen is back. Call the returned function with the outcome of each
 * load.
 *
 * `getPlace` identifies what the page belongs to: the list, or its present end. If that has changed since, the list itself
 * asks for the page that it then needs.
 */
export function useAbortedPage(next: () => unknown, getPlace: () => unknown, isBusy = false) {
  const [abortedAt, setAbortedAt] = useState<{ place: unknown }>();
  const isFocused = useIsFocused();
  const isMissing = abortedAt !== undefined && isFocused && !isBusy;

  const resume = useEffectEvent(() => {
    setAbortedAt(undefined);
    if (abortedAt?.place === getPlace()) next();
  });
  useEffect(() => {
    if (isMissing) resume();
  }, [isMissing]);

  return (outcome?: Outcome) => {
    if (outcome?.meta.aborted) setAbortedAt({ place: getPlace() });
  };
}
