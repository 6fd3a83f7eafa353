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

/** The addresses with which the system has opened the app. */
const opened = new Set<string>();

/**
 * The address that has started the app, if it has not been opened yet. The systems return one whenever they are asked, and
 * after a crash the app would open the same screen again.
 */
export async function getInitialUrl(): Promise<string | null> {
  const url = await Linking.getInitialURL();
  if (!url || opened.has(url)) return null;
  opened.add(url);
  return url;
}

/**
 * Listens for addresses that are opened while the app runs, by the system or with
 * `emitUrl`. Returns a function that removes the listener.
 */
export function addUrlListener(listener: (url: string) => void): () => void {
  const system = Linking.addEventListener('url', ({ url }) => {
    opened.add(url);
    listener(url);
  });
  const own = DeviceEventEmitter.addListener(OWN_EVENT, listener);
  return () => {
    system.remove();
    own.remove();
  };
}

export function emitUrl(url: string): void {
  DeviceEventEmitter.emit(OWN_EVENT, url);
}
