import { useEffect, useEffectEvent, useRef } from 'react';

export type EmojiQueryLogger = (query: string, reason?: 'emptySearchResult' | 'previousLongestQuery') => void;

/** Logs searches without a result, and when the user clears the search the longest text that was in it. */
export function useEmojiQueryLog(log: EmojiQueryLogger | undefined, isVerbose: boolean, missedQuery: string) {
  const longest = useRef('');

  const logMissed = useEffectEvent((query: string) => log?.(query, isVerbose ? 'emptySearchResult' : undefined));
  useEffect(() => {
    if (missedQuery) logMissed(missedQuery);
  }, [missedQuery]);

  return (typed: string) => {
    if (typed.length > longest.current.length) longest.current = typed;
    if (typed || !longest.current) return;
    log?.(longest.current, isVerbose ? 'previousLongestQuery' : undefined);
    longest.current = '';
  };
}
