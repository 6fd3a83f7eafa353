/** In ms. The task runs by then even if the app never rests. */
const LATEST = 2000;
/** In ms. The wait in browsers that do not support `requestIdleCallback`. */
const USUAL_WAIT = 300;

/** Runs the task when the app has nothing else to do. Returns a function that cancels it. */
export function whenIdle(task: () => void): () => void {
  if (typeof requestIdleCallback === 'function') {
    const handle = requestIdleCallback(task, { timeout: LATEST });
    return () => cancelIdleCallback(handle);
  }
  const timer = setTimeout(task, USUAL_WAIT);
  return () => clearTimeout(timer);
}
