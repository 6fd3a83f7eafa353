import { setSplashShown } from './afterSplash';

const FADE_MS = 250;

/** The HTML page contains its own splash screen, which is visible from the beginning. */
export async function keepSplash(): Promise<void> {
  setSplashShown(document.getElementById('splash') !== null);
}

export async function hideSplash(): Promise<void> {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.opacity = '0';
  setTimeout(() => {
    splash.remove();
    setSplashShown(false);
  }, FADE_MS);
}
