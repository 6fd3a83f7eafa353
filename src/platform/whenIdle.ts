const LATEST = 2000;
const WITHOUT_NOTICE = 300;

/** Runs the task when the app has nothing else to do. Returns a function that cancels it. */
export function whenIdle(task: () => void): () => void {
  if (typeof requestIdleCallback === 'function') {
    const handle = requestIdleCallback(task, { timeout: LATEST });
    return () => cancelIdleCallback(handle);
  }
  // Some browsers do not support `requestIdleCallback`.
  const timer = setTimeout(task, WITHOUT_NOTICE);
  return () => clearTimeout(timer);
}
