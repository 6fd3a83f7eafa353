/** Runs at once; further calls are dropped until there was none for so many milliseconds. */
export function debounceStart<Arguments extends unknown[]>(work: (...args: Arguments) => void, wait: number) {
  let lastCall = Number.NEGATIVE_INFINITY;
  return (...args: Arguments) => {
    const now = Date.now();
    const isBurst = now - lastCall < wait;
    lastCall = now;
    if (!isBurst) work(...args);
  };
}
