import { useMemo, useSyncExternalStore } from 'react';
import { getTicks, onTimePassing } from './onTimePassing';

/** React reads a text several times for each render, and writing a date takes long. */
function writeOncePerTick(write: () => string) {
  let text = '';
  let writtenAt: number | undefined;
  return () => {
    if (writtenAt !== getTicks()) text = write();
    writtenAt = getTicks();
    return text;
  };
}

/**
 * The text of a date or time, for components. It gets outdated as time passes, such as "Yesterday" or "in 5 min", and
 * when the language changes. The component renders again when `write` returns another text.
 */
export const useTimeText = (write: () => string): string =>
  useSyncExternalStore(
    onTimePassing,
    useMemo(() => writeOncePerTick(write), [write]),
  );
