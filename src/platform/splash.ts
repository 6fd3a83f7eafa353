import * as SplashScreen from 'expo-splash-screen';

/** Keeps the launch picture until `hideSplash`. Call it before the first draw. */
export async function keepSplash(): Promise<void> {
  await SplashScreen.preventAutoHideAsync();
}

export async function hideSplash(): Promise<void> {
  SplashScreen.setOptions({ fade: true, duration: 250 });
  await SplashScreen.hideAsync();
}
