/** Runs at once, then at most once for each interval; the last call of an interval is made up for at its end. */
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
