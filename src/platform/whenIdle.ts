const LATEST = 2000;
const WITHOUT_NOTICE = 300;

/** Runs the task when touches and animations leave time for it. Returns what calls it off. */
export function whenIdle(task: () => void): () => void {
  if (typeof requestIdleCallback === 'function') {
    const handle = requestIdleCallback(task, { timeout: LATEST });
    return () => cancelIdleCallback(handle);
  }
  // Not every browser tells.
  const timer = setTimeout(task, WITHOUT_NOTICE);
  return () => clearTimeout(timer);
}
