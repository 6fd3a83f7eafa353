import { useEffect, useRef, useState } from 'react';

/** How long to wait before each further attempt, in ms. A picture that is still missing after the last one is probably gone. */
const PAUSES = [2000, 5000, 15_000, 60_000, 300_000];

/**
 * Loads a picture again after a failure: on a bad line it would otherwise stay blurred until the screen is opened again.
 * Give `key` and `onError` to the component of the picture. `isGone`: the last attempt has failed too.
 */
export function useAttempts(id?: string) {
  const [latest, setLatest] = useState({ id, attempt: 0, isGone: false });
  // A list reuses its rows: the failures of one picture must not count for the next.
  const { attempt, isGone } = latest.id === id ? latest : { attempt: 0, isGone: false };
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onError = () => {
    clearTimeout(timer.current);
    const pause = PAUSES[attempt];
    if (pause) timer.current = setTimeout(() => setLatest({ id, attempt: attempt + 1, isGone: false }), pause);
    else setLatest({ id, attempt, isGone: true });
  };
  return { key: attempt, onError, isGone };
}
