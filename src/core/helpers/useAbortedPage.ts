import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Outcome } from '../store/loading';

/**
 * A list asks only once for each further page. So if that load is aborted, for example by a sheet over the screen, this
 * calls `next` again when the screen is back. Call the returned function with the outcome of each load.
 *
 * `getEnd` identifies the end of the list. If it has changed since, the list itself asks for the page.
 */
export function useAbortedPage(next: () => unknown, getEnd: () => unknown, isBusy = false) {
  const [abortedAt, setAbortedAt] = useState<{ end: unknown }>();
  const isFocused = useIsFocused();
  const isMissing = abortedAt !== undefined && isFocused && !isBusy;

  const resume = useEffectEvent(() => {
    setAbortedAt(undefined);
    if (abortedAt?.end === getEnd()) next();
  });
  useEffect(() => {
    if (isMissing) resume();
  }, [isMissing]);

  return (outcome?: Outcome) => {
    if (outcome?.meta.aborted) setAbortedAt({ end: getEnd() });
  };
}
