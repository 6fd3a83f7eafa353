const waiting = new Set<() => void>();
let isShown = false;

/** The launch picture itself tells of its beginning and of the end of its fade. */
export function setSplashShown(shown: boolean): void {
  isShown = shown;
  if (shown) return;
  for (const task of waiting) task();
  waiting.clear();
}

/** Runs the task when no launch picture covers the app, at once if there is none. The answer calls it off. */
export function afterSplash(task: () => void): () => void {
  if (isShown) waiting.add(task);
  else task();
  return () => {
    waiting.delete(task);
  };
}
