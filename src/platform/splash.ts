import * as SplashScreen from 'expo-splash-screen';
import { setSplashShown } from './afterSplash';

const FADE_MS = 250;

/** Keeps the splash screen until `hideSplash` is called. Call it before the first render. */
export async function keepSplash(): Promise<void> {
  setSplashShown(true);
  await SplashScreen.preventAutoHideAsync();
}

export async function hideSplash(): Promise<void> {
  setTimeout(() => setSplashShown(false), FADE_MS);
  SplashScreen.setOptions({ fade: true, duration: FADE_MS });
  await SplashScreen.hideAsync();
}
