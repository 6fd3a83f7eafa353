import { DeviceEventEmitter, Linking } from 'react-native';
import { isAllowedUrl } from './linkSchemes';

const OWN_EVENT = 'corvaline-url';

/** Addresses that begin like this open the page that the app runs in: phones have none. */
export const pageOrigin: string = '';

/** Whether some app can open the address, and the address is one that may leave this app. */
export async function canOpenUrl(url: string): Promise<boolean> {
  return isAllowedUrl(url) && Linking.canOpenURL(url);
}

/** Hands the address to the system. Refuses schemes that may not leave the app. */
export async function openUrlOutside(url: string): Promise<void> {
  if (!isAllowedUrl(url)) throw new Error("can't open url");
  await Linking.openURL(url);
}

/** Opens this app's page in the system settings. */
export async function openSystemSettings(): Promise<void> {
  await Linking.openSettings();
}

/** The address that started the app. */
export async function getInitialUrl(): Promise<string | null> {
  return (await Linking.getInitialURL()) ?? null;
}

/** Hears addresses that reach the running app, from the system or through `emitUrl`. Returns the removal. */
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
