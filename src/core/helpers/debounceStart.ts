/** Runs the first call at once. Drops further calls until there has been none for `wait` milliseconds. */
export function debounceStart<Arguments extends unknown[]>(work: (...args: Arguments) => void, wait: number) {
  let lastCall = Number.NEGATIVE_INFINITY;
  return (...args: Arguments) => {
    const now = Date.now();
    const isBurst = now - lastCall < wait;
    lastCall = now;
    if (!isBurst) work(...args);
  };
}
