import { setSplashShown } from './afterSplash';

const FADE_MS = 250;

/** The page brings its own launch picture and shows it from the first moment on. */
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
