const waiting = new Set<() => void>();
let isShown = false;

/** Called when the splash screen appears and when it has faded out. */
export function setSplashShown(shown: boolean): void {
  isShown = shown;
  if (shown) return;
  for (const task of waiting) task();
  waiting.clear();
}

/** Runs the task as soon as no splash screen covers the app. Returns a function that cancels it. */
export function afterSplash(task: () => void): () => void {
  if (isShown) waiting.add(task);
  else task();
  return () => {
    waiting.delete(task);
  };
}
