/** Runs the first call at once, then at most one call in each interval: the latest one, at the interval's end. */
export function throttle<Arguments extends unknown[]>(work: (...args: Arguments) => void, interval: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let waiting: Arguments | undefined;

  const pause = () => {
    timer = setTimeout(() => {
      timer = undefined;
      if (!waiting) return;
      const args = waiting;
      waiting = undefined;
      work(...args);
      pause();
    }, interval);
  };

  return (...args: Arguments) => {
    if (timer) {
      waiting = args;
      return;
    }
    work(...args);
    pause();
  };
}
