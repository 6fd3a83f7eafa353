import { DeviceEventEmitter, Linking } from 'react-native';
import { isAllowedUrl, requireAllowedUrl } from './isAllowedUrl';

const OWN_EVENT = 'corvaline-url';

/** The origin of the page in which the app runs. Empty on phones. */
export const pageOrigin: string = '';

/** Whether an app can open the address and its scheme is allowed. */
export async function canOpenUrl(url: string): Promise<boolean> {
  return isAllowedUrl(url) && Linking.canOpenURL(url);
}

/** Opens the address outside of the app. Throws if its scheme is not allowed. */
export async function openUrlOutside(url: string): Promise<void> {
  requireAllowedUrl(url);
  await Linking.openURL(url);
}

export async function openSystemSettings(): Promise<void> {
  await Linking.openSettings();
}

export async function getInitialUrl(): Promise<string | null> {
  return (await Linking.getInitialURL()) ?? null;
}

/**
 * Listens for addresses that are opened while the app runs, by the system or with
 * `emitUrl`. Returns a function that removes the listener.
 */
export function addUrlListener(listener: (url: string) => void): () => void {
  const system = Linking.addEventListener('url', (event) => listener(event.url));
  const own = DeviceEventEmitter.addListener(OWN_EVENT, listener);
  return () => {
    system.remove();
    own.remove();
  };
}

export function emitUrl(url: string): void {
  DeviceEventEmitter.emit(OWN_EVENT, url);
}
